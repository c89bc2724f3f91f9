import type { SharedState } from '@kuvo/shared-state'
import { useSelector } from 'react-redux'
import type { StandaloneBenefit } from '../../aggregation/items'
import {
  useCupoIncentiveData,
  useInstallmentsIncentiveData,
  useStandaloneBenefitAsInstallmentsData,
} from '../../aggregation/useInstallmentsIncentiveData'
import { isMarketplaceIncentive } from '../../vocabulary/benefitPredicates'
import { CupoIncentiveCard } from './CupoIncentiveCard'
import { InstallmentsIncentiveCard } from './InstallmentsIncentiveCard'

/** A benefit that says the same as the shop's own offer: one card tells of both. */
export const isInterestFree = (item: StandaloneBenefit) =>
  isMarketplaceIncentive(item) && item.benefit.interestRate === 0 && Boolean(item.benefit.maxInstallments)

/** The one card for what somebody buys without interest; none for whoever can't now. */
export function useInterestFreeCard(benefits: StandaloneBenefit[]) {
  const item = benefits.find(isInterestFree)
  const own = useStandaloneBenefitAsInstallmentsData(item)
  const shops = useInstallmentsIncentiveData()
  const both = useCupoIncentiveData(item)
  const isShopUnknown = useSelector(({ incentives }: SharedState) => incentives.isPending)
  if (both && own?.installments !== shops?.installments) return <CupoIncentiveCard data={both} />
  // The shop's own offer may say the same with another last day: nobody reads one first, and then the other.
  const data = shops ?? (isShopUnknown ? null : own)
  return data && <InstallmentsIncentiveCard data={data} />
}
