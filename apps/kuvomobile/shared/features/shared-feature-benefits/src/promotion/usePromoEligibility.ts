import { type LendingIncentive, UserRole, useAuth } from '@kuvo/shared-state'
import { useMemo } from 'react'
import { useZeroPercentClients, useZeroPercentProspects } from './useZeroPercentToggles'
import {
  buildZeroPercentDetails,
  hasClientZeroPercentIncentives,
  resolveEligibility,
  resolveIncentivesToSet,
  resolvePromoActive,
  resolveZeroPercentBenefit,
} from './zeroPercent'

const none: LendingIncentive[] = []

type Purchase = { skuAmount?: number | null; incentives?: LendingIncentive[] }

/** Whether whoever is here may pay at 0 %, and which incentives they get to see. */
export function usePromoEligibility({ skuAmount, incentives = none }: Purchase = {}) {
  const { marketplaceOffer, role } = useAuth()
  const userType = role ?? UserRole.GUEST_USER
  const { isZeroPercentProspectsEnabled } = useZeroPercentProspects()
  const { isZeroPercentClientsEnabled } = useZeroPercentClients()

  // Others set these lists off into the store: they stay the same as long as nothing behind them changes.
  const offer = marketplaceOffer?.zeroPercentOffer
  const zeroPercentDetails = useMemo(() => buildZeroPercentDetails(offer), [offer])
  const isZeroPercentPromoActive = resolvePromoActive({
    userType,
    isZeroPercentProspectsEnabled,
    isZeroPercentClientsEnabled,
    zeroPercentDetails,
    incentives,
  })
  const isZeroPercentEligible = resolveEligibility({
    userType,
    isZeroPercentPromoActive,
    zeroPercentDetails,
    hasClientZeroPercentIncentives: hasClientZeroPercentIncentives(incentives),
    skuAmount,
  })
  const incentivesToSet = useMemo(() => {
    const zeroPercentBenefit = resolveZeroPercentBenefit({ isZeroPercentPromoActive, zeroPercentDetails })
    return resolveIncentivesToSet({ userType, incentives, zeroPercentBenefit, isZeroPercentEligible })
  }, [userType, incentives, isZeroPercentPromoActive, zeroPercentDetails, isZeroPercentEligible])

  return { isZeroPercentEligible, isZeroPercentPromoActive, zeroPercentDetails, userType, incentivesToSet }
}
