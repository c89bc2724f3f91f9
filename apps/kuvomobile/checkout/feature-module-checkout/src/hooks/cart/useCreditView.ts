import { useCartStructureRework } from '@kuvo/data-access-feature-toggle'
import { usePromoEligibility } from '@kuvo/shared-feature-benefits'
import { type SharedState, useAuth } from '@kuvo/shared-state'
import { useSelector } from 'react-redux'
import { creditViewOf } from '../../cart/creditView'

/** What the cart says of somebody's credit, for a purchase of this much. */
export function useCreditView(total: number) {
  const { id, isLoggedIn, isProspect } = useAuth()
  const lending = useSelector((state: SharedState) => state.lending)
  const incentives = useSelector((state: SharedState) => state.incentives.incentives)
  const { isSweetWarningEnabled } = useCartStructureRework(id)
  const { isZeroPercentEligible } = usePromoEligibility({ skuAmount: total, incentives })
  return creditViewOf({
    isGuest: !isLoggedIn,
    isEnabled: isSweetWarningEnabled,
    isZeroPercentEligible,
    isProspect: Boolean(isProspect),
    preapproval: lending.preapproval,
    largerCredit: lending.eligibilityConfig.zuveriPreapproval,
    creditLine: { remainingBalance: lending.kuvoCupo.remainingBalance, state: lending.kuvoCupo.state.value },
    total,
  })
}
