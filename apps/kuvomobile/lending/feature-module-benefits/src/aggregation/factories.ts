import {
  BenefitDefinitionType,
  BenefitStatus,
  ChallengeStatus,
  LuckyTransactionVariant,
} from '../vocabulary/benefitEnums'
import type { MappedChallenge } from './items'
import { getCreditLineBoostFlags } from './luckyTransactions'

export type ComponentState = 'eligible' | 'accomplished' | 'redeemed' | 'granting_user_luck_required'

function stateOf(challenge?: Partial<MappedChallenge> | null): ComponentState {
  if (challenge?.status === ChallengeStatus.ACCOMPLISHED) {
    return challenge.benefitStatus === BenefitStatus.REDEEMED ? 'redeemed' : 'accomplished'
  }
  return challenge?.status === ChallengeStatus.GRANTING_USER_LUCK_REQUIRED ? challenge.status : 'eligible'
}

/** Which card and which texts show a lucky purchase. */
export const useLuckyTransactionFactory = (challenge?: Partial<MappedChallenge> | null) => ({
  getComponentState: () => stateOf(challenge),
  getLuckyTransactionVariant(): LuckyTransactionVariant {
    const flags = getCreditLineBoostFlags(challenge?.creditLineUpgrade, challenge?.creditLineDowngrade)
    if (flags.hasCreditLineDowngrade) return LuckyTransactionVariant.KEEP_CUPO_BOOST
    return flags.hasCreditLineUpgrade ? LuckyTransactionVariant.INCREASE_CUPO_BOOST : LuckyTransactionVariant.ZELVO
  },
})

const copies: Record<string, string> = {
  [BenefitDefinitionType.KEEP_CREDIT_LINE]: 'keep-credit-line',
  [BenefitDefinitionType.CREDIT_LINE_INCREASE]: 'credit-line-increase',
}

/** The same for a benefit that is granted at once. */
export const useDirectTransactionFactory = (challenge?: Partial<MappedChallenge> | null) => ({
  getComponentState: () => stateOf(challenge),
  getBenefitCopy() {
    const copy = copies[challenge?.type?.toUpperCase() ?? '']
    if (!copy) return challenge?.type
    return challenge?.terms?.length ? `${copy}-extended-terms` : copy
  },
})
