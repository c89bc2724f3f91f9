import { BenefitGrantingStrategyType, BenefitStatus, ChallengeStatus } from '../vocabulary/benefitEnums'
import { isGrantingUserActionRequired } from '../vocabulary/benefitPredicates'
import type { MappedChallenge } from './items'
import { isWinnable, phaseOf } from './phaseOf'

// A prize shows from the moment it was granted, also while the server's list of challenges lags behind.

export function overwriteChallengeStatus(item: MappedChallenge, hasSpunWheel: boolean): MappedChallenge {
  const waits = isGrantingUserActionRequired(item.status)
  if (item.benefitGrantingStrategyType !== BenefitGrantingStrategyType.SpinningWheel || !waits || !hasSpunWheel) {
    return item
  }
  return { ...item, ...granted(item) }
}

export function overwriteChallengeStatusChooseYourBenefit(item: MappedChallenge, chosenType: string): MappedChallenge {
  const waits = isGrantingUserActionRequired(item.status)
  if (item.benefitGrantingStrategyType !== BenefitGrantingStrategyType.Choice || !waits || !chosenType) return item
  const chosen = item.benefits.find(({ benefit }) => benefit?.type === chosenType.toUpperCase())?.benefit
  return {
    ...item,
    ...granted(item),
    type: chosenType,
    fixedDiscount: chosen?.fixedDiscount || undefined,
    percentageDiscount: chosen?.percentageDiscount || undefined,
    maxBenefitAmount: chosen?.maxBenefitAmount || undefined,
    creditLineUpgrade: chosen?.creditLineUpgrade || undefined,
  }
}

const granted = ({ goalsProgress }: MappedChallenge) => ({
  status: 'accomplished',
  benefitStatus: BenefitStatus.GRANTED,
  goalsProgress: completed(goalsProgress),
})

function completed(goals: MappedChallenge['goalsProgress']) {
  if (goals.every(({ transactionsProgress, transactionsTarget }) => transactionsProgress === transactionsTarget)) {
    return goals
  }
  return goals.map((goal) => ({ ...goal, transactionsProgress: goal.transactionsTarget }))
}

/** Nobody can win by buying with a credit line that they can't use now, or never again. By paying they still can. */
export function pauseWithLine(item: MappedChallenge, isClosed: boolean): MappedChallenge {
  const phase = phaseOf(item)
  const needsPurchases = item.goalsProgress[0]?.type !== 'PAY_IN_APP'
  // Nobody spins or chooses for a prize that goes with a line that is over.
  const isInVain = isClosed && phase === 'waiting'
  if (!isInVain && !(needsPurchases && isWinnable(phase))) return item
  // It ended with the line, not on its own day.
  return isClosed
    ? { ...item, status: ChallengeStatus.EXPIRED, expiresAt: null }
    : { ...item, status: ChallengeStatus.BLOCKED }
}
