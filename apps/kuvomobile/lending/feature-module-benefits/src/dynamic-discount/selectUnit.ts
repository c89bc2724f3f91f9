import type { ComponentState } from '../aggregation/factories'
import { LuckyTransactionVariant } from '../vocabulary/benefitEnums'

interface Units<Unit> {
  Eligible: Unit
  Accomplished: Unit
  /** Without one of its own, a used benefit looks like one that was won. */
  Redeemed?: Unit
}

/** What draws a lucky purchase. While the winner isn't known, a raised credit line counts as reached and Zelvo as open. */
export function selectUnit<Unit>(
  variant: LuckyTransactionVariant,
  state: ComponentState,
  { zelvo, boost }: { zelvo: Units<Unit>; boost: Units<Unit> },
): Unit {
  const isZelvo = variant === LuckyTransactionVariant.ZELVO
  const { Eligible, Accomplished, Redeemed = Accomplished } = isZelvo ? zelvo : boost
  const units = {
    eligible: Eligible,
    accomplished: Accomplished,
    granting_user_luck_required: isZelvo ? Eligible : Accomplished,
    redeemed: Redeemed,
  }
  return units[state]
}
