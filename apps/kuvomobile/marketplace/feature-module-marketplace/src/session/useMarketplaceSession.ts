import { useVtexLogin } from './account/useVtexLogin'
import { useCartInStore } from './useCartInStore'
import { useForgetsVisitor } from './useForgetsVisitor'
import { useIncentivesManager } from './useIncentivesManager'

/** What the shop keeps up to date for whoever uses the app. It runs once, above all journeys. */
export function useMarketplaceSession() {
  useForgetsVisitor()
  useIncentivesManager()
  useVtexLogin()
  useCartInStore()
}
