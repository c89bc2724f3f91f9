import { BenefitStatus, ChallengeStatus } from '../vocabulary/benefitEnums'
import type { MappedChallenge } from './items'

/** Where a challenge stands, as its owner sees it: it waits for them to spin or choose, or its prize is pending. */
export type Phase = 'open' | 'lucky' | 'waiting' | 'pending' | 'granted' | 'redeemed' | 'lapsed' | 'ended' | 'paused'

const won: Record<string, Phase> = {
  [BenefitStatus.REDEEMED]: 'redeemed',
  [BenefitStatus.EXPIRED]: 'lapsed',
  [BenefitStatus.BLOCKED]: 'pending',
}

export function phaseOf({ status, benefitStatus }: Pick<MappedChallenge, 'status' | 'benefitStatus'>): Phase {
  if (status === ChallengeStatus.ACCOMPLISHED) return won[benefitStatus] ?? 'granted'
  if (status === ChallengeStatus.EXPIRED) return 'ended'
  if (status === ChallengeStatus.BLOCKED) return 'paused'
  if (status === ChallengeStatus.GRANTING_USER_ACTION_REQUIRED) return 'waiting'
  return status === ChallengeStatus.GRANTING_USER_LUCK_REQUIRED ? 'lucky' : 'open'
}

/** Its goal can still be reached. */
export const isWinnable = (phase: Phase) => phase === 'open' || phase === 'lucky'

/** It can't be won any more, or not now. */
export const isOver = (phase: Phase) => phase === 'ended' || phase === 'paused'

/** It was won, and there is nothing left to use. */
export const isSpent = (phase: Phase) => phase === 'redeemed' || phase === 'lapsed'
