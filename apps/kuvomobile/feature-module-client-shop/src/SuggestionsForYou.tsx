import { MarketplaceScreens } from '@kuvo/feature-module-marketplace'
import { useFetchMerchantList } from '@kuvo/shared-hooks'

const context = { useFetchMerchantList }

export const SuggestionsForYou = () => <MarketplaceScreens.SuggestionsForYou context={context} />
