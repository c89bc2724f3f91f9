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
  if (both && own?.installments !== shops?.installments) return <CupoIncentiveCard data={both} />
  const data = shops ?? own
  return data && <InstallmentsIncentiveCard data={data} />
}
