import { FaqScreen } from '@kuvo/shared-feature-deposits-faqs'
import { FeatureModuleDepositsBreBRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { Layout } from '../../zone/Layout'
import { BreBFaqHeader } from './BreBFaqHeader'
import { useBreBFaqs } from './useBreBFaqs'

const texts = { keyPrefix: 'faqs' }

/** What people ask about keys, by subject. */
export const BreBFaqs = () => (
  <Layout.Wrapper>
    <Layout.Header />
    <Questions />
  </Layout.Wrapper>
)

function Questions() {
  const { statuses, data, actions, introSection, sections } = useBreBFaqs()
  const navigation = useKuvoNavigation()
  if (statuses.isLoading) return <FaqScreen.Loading {...texts} />
  if (statuses.isError) return <FaqScreen.Error {...texts} onRetry={actions.onRetry} />
  const { title, pageDescription } = data.parsedFaq
  return (
    <FaqScreen
      {...texts}
      data={{ ...data, parsedFaq: { ...data.parsedFaq, sections } }}
      actions={actions}
      headerContent={<BreBFaqHeader title={title} description={pageDescription} introSection={introSection} />}
      onSectionPress={(sectionIndex) =>
        navigation.push(FeatureModuleDepositsBreBRoutes.KEYS_FAQ_SECTION_DETAIL, { sectionIndex })
      }
    />
  )
}
