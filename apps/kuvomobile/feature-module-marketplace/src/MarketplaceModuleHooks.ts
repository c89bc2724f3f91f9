/*
 * One object through which hooks of this module and of shared packages are reached. Reading a
 * property hands over the hook itself and doesn't call it, so the reader must still call it by the
 * rules of hooks, within a component or another hook. As the properties are getters, building the
 * object reads none of the imports.
 */
import { useIncentivesTemplateRender, useInstallmentsMessage } from '@kuvo/shared-feature-benefits'
import { useCountdownTimer } from '@kuvo/shared-hooks'
import { useUpsellModal } from './components/upsell/useUpsellModal'
import { useValuePropositionModal } from './components/valueProposition/useValuePropositionModal'
import { useRunningSeason } from './front/season/useRunningSeason'
import { useJwtDecoder } from './hooks/account/useJwtDecoder'
import { useVtexLogin } from './hooks/account/useVtexLogin'
import { useMarketplaceHome } from './hooks/home/useMarketplaceHome'
import { useShopPlaces } from './hooks/home/useShopPlaces'
import { useSubsectionProducts } from './hooks/home/useSubsectionProducts'
import { useFetchIncentives } from './hooks/queries/incentives'
import { useFetchMarketplaceOffer } from './hooks/queries/useFetchMarketplaceOffer'
import { useCategorySearch } from './hooks/search/useCategorySearch'
import { useMarketplaceSession } from './hooks/useMarketplaceSession'
import { useRetryBackoff } from './hooks/useRetryBackoff'
import { useTellsWhatIsInCart } from './product/quick-add/addToCartToast'

/** What other features ask of the shop. */
export const MarketplaceModuleHooks = {
  get useFetchMarketplaceOffer() {
    return useFetchMarketplaceOffer
  },
  get useFetchIncentives() {
    return useFetchIncentives
  },
  // Comes from the shared hooks package and is passed on unchanged, so a change to it is made
  // there and reaches its other users too.
  get useCountdownTimer() {
    return useCountdownTimer
  },
  get useIncentivesTemplateRender() {
    return useIncentivesTemplateRender
  },
  get useCategorySearch() {
    return useCategorySearch
  },
  // Like `useIncentivesTemplateRender`, this belongs to the shared benefits package and is only
  // handed on here.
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
