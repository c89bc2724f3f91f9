import { useAuth } from '@kuvo/shared-state'
import { creditsOf } from './creditPrices'
import { useLendingData } from './LendingDataContext'
import { useFiltersPriceSectionVisibleSections } from './useFiltersPriceSection'

/** The credits that somebody may choose prices by; none where the slider stands alone. */
export function useCreditOptions() {
  const lendingData = useLendingData()
  const { isLoggedIn } = useAuth()
  const { showOptionsPriceFilter } = useFiltersPriceSectionVisibleSections({ isGuest: !isLoggedIn, lendingData })
  return showOptionsPriceFilter ? creditsOf(lendingData) : []
}
