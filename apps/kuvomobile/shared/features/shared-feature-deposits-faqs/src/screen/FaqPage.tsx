import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode, Ref } from 'react'
import { ScrollView, type ScrollViewInstance, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { FaqQuestion } from '../data/groupMarkdownIntoFaqSections'
import { FaqCardItem } from './FaqCardItem'

/** Scrolls, and ends above what the phone itself draws at the bottom. */
export function FaqPage({ ref, children }: { ref?: Ref<ScrollViewInstance>; children: ReactNode }) {
  const { bottom } = useSafeAreaInsets()
  return (
    <ScrollView ref={ref} contentContainerStyle={useStyles().page}>
      {children}
      <View style={{ height: bottom }} />
    </ScrollView>
  )
}

interface QuestionsProps {
  questions: FaqQuestion[]
  /** Which one is open, if any. */
  expandedIndex: number | null
  onToggle: (index: number) => void
}

export const Questions = ({ questions, expandedIndex, onToggle }: QuestionsProps) => (
  <View style={useStyles().questions}>
    {questions.map(({ title, bodyMarkdown }, index) => (
      <FaqCardItem
        key={`${index} ${title}`}
        title={title}
        markdown={bodyMarkdown}
        expandable
        isExpanded={index === expandedIndex}
        onToggle={() => onToggle(index)}
      />
    ))}
  </View>
)

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  page: { gap: spacing[6], padding: spacing[6] },
  questions: { gap: spacing[3] },
}))
