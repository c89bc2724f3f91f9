/*
 * Decides which card, if any, stands for the credit line. A premium treatment is tried first and
 * wins over every state; after that the state decides, and affordability and the multi-product
 * flag choose between versions. The result is a component from `UseCases` for the caller to
 * render, or `undefined` for no card.
 */
import { getToggle, LENDING_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { CupoState, CupoStateReason, type KuvoCupo, type LendingState } from '@kuvo/shared-state'
import { Platform } from 'react-native'
import { getPremiumVariant, PREMIUM_VARIANTS } from '../../credit-line/premium'
import { UseCases } from './UseCases'

type Inputs = Pick<KuvoCupo, 'state' | 'isPurchaseAffordable'> &
  Pick<LendingState, 'premiumSegments' | 'isMultiProductCandidate'>

/** Which card tells the state of the credit line; for some states there is none. */
export const useMiniCupo = () => ({ build })

function build({ state, isPurchaseAffordable, premiumSegments, isMultiProductCandidate: isMulti }: Inputs) {
  const premium = premiumCard(premiumSegments.treatment)
  if (premium) return premium
  switch (state.value) {
    case CupoState.AVAILABLE:
      if (!isPurchaseAffordable) return isMulti ? UseCases.AvailableLowBalanceV2 : UseCases.AvailableLowBalance
      return isMulti ? UseCases.AvailableV2 : UseCases.Available
    case CupoState.FROZEN:
      return isMulti ? UseCases.FrozenV2 : UseCases.Frozen
    case CupoState.NOT_ASSIGNED:
      return UseCases.NotAssigned
    case CupoState.CANCELED:
      // Only a line cancelled at the person's own request has a card; after any other cancellation
      // the row does without one.
      if (state.reason !== CupoStateReason.PER_USER_REQUEST) return undefined
      return isMulti ? UseCases.DeactivatedV2 : UseCases.Deactivated
    default:
      return undefined
  }
}

function premiumCard(treatment: string | null | undefined) {
  if (!treatment || !getToggle(LENDING_FEATURE_TOGGLES.IS_PREMIUM_ENABLED, false, { platform: Platform.OS })) {
    return undefined
  }
  const variant = getPremiumVariant(treatment)
  if (variant === PREMIUM_VARIANTS.UPFRONT) return UseCases.PremiumUpfront
  if (variant === PREMIUM_VARIANTS.GAMIFIED) return UseCases.PremiumGamified
  // An unknown treatment is logged, and `undefined` sends `build` on to the ordinary cards.
  console.error(`[Invalid Premium Variant] - ${treatment}`)
  return undefined
}
