import { FaqFeatureType } from '@kuvo/shared-bff-util-documents'
import { FaqScreen, FaqsHooks } from '@kuvo/shared-feature-deposits-faqs'

export function YieldsFAQ() {
  const { statuses, data, actions } = FaqsHooks.useFaqScreen(FaqFeatureType.Yield)
  if (statuses.isLoading) return <FaqScreen.Loading keyPrefix="faqs" />
  if (statuses.isError) return <FaqScreen.Error keyPrefix="faqs" onRetry={actions.onRetry} />
  return <FaqScreen.FlatOptimal data={data} />
}
