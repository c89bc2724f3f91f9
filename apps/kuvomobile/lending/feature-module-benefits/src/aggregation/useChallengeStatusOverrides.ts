import type { MappedChallenge } from './items'
import { overwriteChallengeStatus, overwriteChallengeStatusChooseYourBenefit } from './overrides'
import { useChosenBenefit } from './useChosenBenefit'
import { useWheelSpinStatus } from './useWheelSpinStatus'

/** A mark counts only for the challenge for which it was set. */
export function useChallengeStatusOverrides() {
  const { hasSpunWheel, hasSpun, isLoaded, refreshSpinStatus } = useWheelSpinStatus()
  const { chosenBenefitType, chosenBenefits, isChosenBenefitLoaded, refreshChosenBenefit } = useChosenBenefit()

  const applyChallengeOverrides = (item: MappedChallenge) =>
    overwriteChallengeStatusChooseYourBenefit(
      overwriteChallengeStatus(item, hasSpun(item.id)),
      chosenBenefits[item.id] ?? '',
    )

  return {
    applyChallengeOverrides,
    isLoaded: isLoaded && isChosenBenefitLoaded,
    hasSpunWheel,
    chosenBenefitType,
    refreshSpinStatus,
    refreshChosenBenefit,
  }
}
