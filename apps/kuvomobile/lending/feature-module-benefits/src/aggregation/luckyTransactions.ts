import { BenefitGrantingStrategyType } from '../vocabulary/benefitEnums'
import type { MappedChallenge } from './items'

export function getCreditLineBoostFlags(creditLineUpgrade?: number, creditLineDowngrade?: number) {
  const hasUpgrade = (creditLineUpgrade ?? 0) > 0
  const hasDowngrade = (creditLineDowngrade ?? 0) > 0
  return {
    hasCreditLineUpgrade: hasUpgrade && !hasDowngrade,
    /** The current line is kept: it would fall otherwise. */
    hasCreditLineDowngrade: hasUpgrade && hasDowngrade,
  }
}

/** A lucky purchase that also moves the credit line is two promises, and each gets its own card. */
export const splitLuckyTransactionVariants = (items: MappedChallenge[]): MappedChallenge[] =>
  items.flatMap((item) => {
    const flags = getCreditLineBoostFlags(item.creditLineUpgrade, item.creditLineDowngrade)
    const isBoosted = flags.hasCreditLineUpgrade || flags.hasCreditLineDowngrade
    if (item.benefitGrantingStrategyType !== BenefitGrantingStrategyType.LuckyTransaction || !isBoosted) return item

    const { creditLineUpgrade, creditLineDowngrade, ...withoutBoost } = item
    return [
      { ...withoutBoost, id: `${item.id}-zv` },
      flags.hasCreditLineUpgrade
        ? { ...withoutBoost, id: `${item.id}-cupo-boost`, creditLineUpgrade }
        : { ...item, id: `${item.id}-keep-cupo-boost` },
    ]
  })
