import type { ClientChallenge } from '../data/documents'
import { isRedeemedBenefit } from '../vocabulary/benefitPredicates'
import { type MappedChallenge, NOTHING, type ServerBenefit, type StandaloneBenefit } from './items'
import { splitLuckyTransactionVariants } from './luckyTransactions'

// The React Compiler keeps what these hooks give for as long as their arguments stay the same.

interface ChallengesInput {
  challengesData: ClientChallenge[]
  /** False until the phone's own marks have been read: nothing is shown that a mark would change. */
  isLoaded: boolean
  applyChallengeOverrides: (item: MappedChallenge) => MappedChallenge
  mapChallengeToBenefitData: (challenge: ClientChallenge) => MappedChallenge[]
}

export function useMappedChallenges(input: ChallengesInput): MappedChallenge[] {
  const { challengesData, isLoaded, applyChallengeOverrides, mapChallengeToBenefitData } = input
  if (!isLoaded || challengesData.length === 0) return NOTHING
  return challengesData.flatMap(mapChallengeToBenefitData).map(applyChallengeOverrides)
}

interface BenefitsInput {
  benefitsData: ServerBenefit[]
  mapStandaloneBenefit: (benefit: ServerBenefit) => StandaloneBenefit | null
}

export function useMappedBenefits({ benefitsData, mapStandaloneBenefit }: BenefitsInput): StandaloneBenefit[] {
  if (benefitsData.length === 0) return NOTHING
  return benefitsData.map(mapStandaloneBenefit).filter((benefit) => benefit !== null)
}

export const useSplitLuckyTransactionVariants = (items: MappedChallenge[]) =>
  items.length > 0 ? splitLuckyTransactionVariants(items) : NOTHING

export function useBenefitsCategorization(items?: MappedChallenge[], benefits?: StandaloneBenefit[]) {
  const redeemed = items?.filter(({ benefitStatus }) => isRedeemedBenefit(benefitStatus)) ?? NOTHING
  const active = items?.filter(({ benefitStatus }) => !isRedeemedBenefit(benefitStatus)) ?? NOTHING
  return {
    activeChallenges: active.length > 0 ? active : NOTHING,
    redeemedChallenges: redeemed.length > 0 ? redeemed : NOTHING,
    activeBenefits: benefits ?? NOTHING,
  }
}
