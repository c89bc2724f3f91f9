import { MarkdownRenderer } from '@kuvo/deposits-ui-components'
import { FaqScreen, FaqsComponents } from '@kuvo/shared-feature-deposits-faqs'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoRoute } from '@kuvo/util-navigation'
import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Layout } from '../../zone/Layout'
import { useBreBFaqs } from './useBreBFaqs'

const texts = { keyPrefix: 'faqs' }

/** One subject with its questions. */
export const BreBFaqSectionDetail = () => (
  <Layout.Wrapper>
    <Layout.Header />
    <Section />
  </Layout.Wrapper>
)

function Section() {
  const { sectionIndex = 0 } = useKuvoRoute<{ sectionIndex?: number } | undefined>().params ?? {}
  const { statuses, actions, sections } = useBreBFaqs()
  const [openIndex, setOpenIndex] = useState<number | null>(0)
  const { bottom } = useSafeAreaInsets()
  const styles = useStyles()
  const section = sections[sectionIndex]
  if (statuses.isLoading) return <FaqScreen.Loading {...texts} />
  if (!section) return <FaqScreen.Error {...texts} onRetry={actions.onRetry} />
  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + 24 }]}>
      <Text.Title variant="screen">{section.title}</Text.Title>
      {section.description ? (
        <View style={styles.card}>
          <MarkdownRenderer markdown={section.description} />
        </View>
      ) : null}
      {section.questions.map(({ title, bodyMarkdown }, index) => (
        <FaqsComponents.FaqCardItem
          key={title}
          title={title}
          markdown={bodyMarkdown}
          expandable
          isExpanded={index === openIndex}
          onToggle={() => setOpenIndex(index === openIndex ? null : index)}
        />
      ))}
    </ScrollView>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  page: { gap: theme.Spacing12, paddingHorizontal: theme.Spacing24 },
  card: {
    paddingVertical: theme.Spacing8,
    paddingHorizontal: theme.Spacing16,
    borderWidth: 1,
    borderRadius: borderRadius.xl,
    borderColor: colors.neutral[200],
    backgroundColor: colors.neutral[50],
  },
}))
