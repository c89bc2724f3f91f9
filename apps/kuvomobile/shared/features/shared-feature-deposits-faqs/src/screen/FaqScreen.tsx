import { MarkdownRenderer } from '@kuvo/deposits-ui-components'
import { ErrorState } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { type ReactNode, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { type ScrollViewInstance, View } from 'react-native'
import type { FaqSection } from '../data/groupMarkdownIntoFaqSections'
import type { FaqState } from '../data/useFaqScreen'
import { FaqPage, Questions } from './FaqPage'
import { FaqSectionButton } from './FaqSectionButton'

interface TextsProps {
  /** Of the page's own words, in "feature-module-deposits". */
  keyPrefix: string
}

interface FaqScreenProps extends TextsProps {
  data: FaqState['data']
  actions: Pick<FaqState['actions'], 'setActiveSectionIndex' | 'handleQuestionToggle'>
  /** Above everything. */
  headerContent?: ReactNode
  /** Opens a section elsewhere; without it, sections open here. */
  onSectionPress?: (index: number) => void
}

/** One section with its questions, then the way to all of them. */
function FaqScreenOptimal({ keyPrefix, data, actions, headerContent, onSectionPress }: FaqScreenProps) {
  const { t } = useTranslation('feature-module-deposits', { keyPrefix })
  const styles = useStyles()
  const page = useRef<ScrollViewInstance>(null)
  const openHere = (index: number) => {
    actions.setActiveSectionIndex(index)
    page.current?.scrollTo({ y: 0 })
  }
  return (
    <FaqPage ref={page}>
      {headerContent}
      {!onSectionPress && <ActiveSection data={data} onToggle={actions.handleQuestionToggle} />}
      <View style={styles.sections}>
        <Text.Title variant="section">{t('section-label')}</Text.Title>
        {data.parsedFaq.sections.map(({ title }, index) => (
          <FaqSectionButton
            key={`${index} ${title}`}
            title={title}
            onPress={() => (onSectionPress ?? openHere)(index)}
          />
        ))}
      </View>
    </FaqPage>
  )
}

function ActiveSection({ data, onToggle }: Pick<FaqScreenProps, 'data'> & { onToggle: (index: number) => void }) {
  const { title, description, questions } = data.activeSection
  const styles = useStyles()
  return (
    <>
      <Text.Title variant="screen">{title}</Text.Title>
      {description ? (
        <View style={styles.card}>
          <MarkdownRenderer markdown={description} />
        </View>
      ) : null}
      {questions.length > 0 && (
        <Questions
          // Another section begins with its own heights.
          key={data.activeSectionIndex}
          questions={questions}
          expandedIndex={data.expandedQuestionIndex}
          onToggle={onToggle}
        />
      )}
    </>
  )
}

/** What is said about a section without questions counts as one. */
const questionsOf = ({ title, description, questions }: FaqSection) =>
  questions.length === 0 && description ? [{ title, bodyMarkdown: description }] : questions

/** All questions in one list. */
function FaqScreenFlatOptimal({ data: { parsedFaq } }: { data: Pick<FaqState['data'], 'parsedFaq'> }) {
  const [expandedIndex, setExpandedIndex] = useState<number | null>(0)
  return (
    <FaqPage>
      <Text.Title variant="screen">{parsedFaq.title}</Text.Title>
      <Questions
        questions={parsedFaq.sections.flatMap(questionsOf)}
        expandedIndex={expandedIndex}
        onToggle={(index) => setExpandedIndex(index === expandedIndex ? null : index)}
      />
    </FaqPage>
  )
}

function FaqScreenError({ keyPrefix, onRetry }: TextsProps & { onRetry: () => void }) {
  const { t } = useTranslation('feature-module-deposits', { keyPrefix })
  return (
    <View style={useStyles().error}>
      <ErrorState
        title={t('error.title')}
        description={t('error.description')}
        retryButtonText={t('error.retry-button')}
        onRetry={onRetry}
      />
    </View>
  )
}

function FaqScreenLoading({ keyPrefix }: TextsProps) {
  const { t } = useTranslation('feature-module-deposits', { keyPrefix })
  const styles = useStyles()
  return (
    <FaqPage>
      <View aria-busy style={styles.sections}>
        <Skeleton style={styles.title} />
        <Skeleton style={styles.description} />
      </View>
      <View style={styles.sections}>
        {[1, 2, 3, 4, 5].map((question) => (
          <Skeleton key={question} rounded={16} style={styles.question} />
        ))}
      </View>
      <View style={styles.sections}>
        <Text.Title variant="section">{t('section-label')}</Text.Title>
        {[1, 2, 3].map((section) => (
          <Skeleton key={section} style={styles.title} />
        ))}
      </View>
    </FaqPage>
  )
}

export const FaqScreen = Object.assign(FaqScreenOptimal, {
  FlatOptimal: FaqScreenFlatOptimal,
  Error: FaqScreenError,
  Loading: FaqScreenLoading,
})

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, size, spacing } }) => ({
  sections: { gap: spacing[3] },
  // Its paragraphs bring room above and below.
  card: {
    paddingVertical: spacing[2],
    paddingHorizontal: spacing[4],
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.xl,
    backgroundColor: colors.neutral[50],
  },
  error: { flex: 1, justifyContent: 'center' },
  title: { width: 200, height: size[32] },
  description: { height: size[64] },
  question: { height: size[80] },
}))
