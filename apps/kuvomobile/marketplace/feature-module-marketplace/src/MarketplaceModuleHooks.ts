import { useTellsWhatIsInCart } from '@kuvo/feature-module-product'
import { useCategorySearch } from '@kuvo/feature-module-search'
import {
  useFetchIncentives,
  useMarketplaceHome,
  useRunningSeason,
  useShopPlaces,
  useSubsectionProducts,
  useUpsellModal,
  useValuePropositionModal,
} from '@kuvo/feature-module-shop-front'
import { useIncentivesTemplateRender, useInstallmentsMessage } from '@kuvo/shared-feature-benefits'
import { useCountdownTimer } from '@kuvo/shared-hooks'
import { useJwtDecoder } from './session/account/useJwtDecoder'
import { useVtexLogin } from './session/account/useVtexLogin'
import { useFetchMarketplaceOffer } from './session/useFetchMarketplaceOffer'
import { useMarketplaceSession } from './session/useMarketplaceSession'
import { useRetryBackoff } from './session/useRetryBackoff'

/** What other features ask of the shop. */
export const MarketplaceModuleHooks = {
  get useFetchMarketplaceOffer() {
    return useFetchMarketplaceOffer
  },
  get useFetchIncentives() {
    return useFetchIncentives
  },
  get useCountdownTimer() {
    return useCountdownTimer
  },
  get useIncentivesTemplateRender() {
    return useIncentivesTemplateRender
  },
  get useCategorySearch() {
    return useCategorySearch
  },
  get useInstallmentsMessage() {
    return useInstallmentsMessage
  },
  get useMarketplaceHome() {
    return useMarketplaceHome
  },
  get useRunningSeason() {
    return useRunningSeason
  },
  get useShopPlaces() {
    return useShopPlaces
  },
  get useSubsectionProducts() {
    return useSubsectionProducts
  },
  get useUpsellModal() {
    return useUpsellModal
  },
  get useValuePropositionModal() {
    return useValuePropositionModal
  },
  get useMarketplaceSession() {
    return useMarketplaceSession
  },
  get useVtexLogin() {
    return useVtexLogin
  },
  get useJwtDecoder() {
    return useJwtDecoder
  },
  get useRetryBackoff() {
    return useRetryBackoff
  },
  get useTellsWhatIsInCart() {
    return useTellsWhatIsInCart
  },
}
