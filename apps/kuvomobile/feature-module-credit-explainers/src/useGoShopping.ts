/*
 * Gives back a press handler that records which screen the person came from and then opens the
 * front of the shop.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { MarketplaceModuleHooks } from '@kuvo/feature-module-marketplace'
import type { StatesScreens } from './StatesScreens'

/** From an explanation to the shop's front. */
export function useGoShopping(screenName: StatesScreens) {
  const { openFront } = MarketplaceModuleHooks.useShopPlaces()
  return () => {
    ampli.selectGoShop({ screenName })
    openFront()
  }
}
