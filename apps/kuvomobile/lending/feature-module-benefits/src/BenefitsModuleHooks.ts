import { useDirectTransactionFactory, useLuckyTransactionFactory } from './aggregation/factories'
import {
  useBenefitsCategorization,
  useMappedBenefits,
  useMappedChallenges,
  useSplitLuckyTransactionVariants,
} from './aggregation/lists'
import { useBenefitsCarouselData } from './aggregation/useBenefitsCarouselData'
import { useBenefitsV2 } from './aggregation/useBenefitsV2'
import { useChallengeStatusOverrides } from './aggregation/useChallengeStatusOverrides'
import { useChosenBenefit } from './aggregation/useChosenBenefit'
import { useDeepMemo } from './aggregation/useDeepMemo'
import {
  useCupoIncentiveData,
  useInstallmentsIncentiveData,
  useStandaloneBenefitAsInstallmentsData,
} from './aggregation/useInstallmentsIncentiveData'
import { useFetchBenefits, useFetchChallenges, useFetchZelvo } from './data/useFetchBenefits'
import { useZelvoDatesConfig } from './data/useZelvoDatesConfig'
import { useBenefitSprigSurvey } from './surveys/useBenefitSprigSurvey'
import { useBenefitSurveyHandler } from './surveys/useBenefitSurveyHandler'
import { useSpinningWheelResultModal } from './wheel/useSpinningWheelResultModal'
import { useMessageRotation } from './winners/useMessageRotation'

/** What the homes, the journeys and lending ask of the benefits. */
export const BenefitsModuleHooks = {
  get useBenefitsCarouselData() {
    return useBenefitsCarouselData
  },
  get useBenefitsV2() {
    return useBenefitsV2
  },
  get useBenefitsCategorization() {
    return useBenefitsCategorization
  },
  get useChallengeStatusOverrides() {
    return useChallengeStatusOverrides
  },
  get useBenefitSprigSurvey() {
    return useBenefitSprigSurvey
  },
  get useSpinningWheelResultModal() {
    return useSpinningWheelResultModal
  },
  get useChosenBenefit() {
    return useChosenBenefit
  },
  get useLuckyTransactionFactory() {
    return useLuckyTransactionFactory
  },
  get useDirectTransactionFactory() {
    return useDirectTransactionFactory
  },
  get useBenefitSurveyHandler() {
    return useBenefitSurveyHandler
  },
  get useMessageRotation() {
    return useMessageRotation
  },
  get useFetchChallenges() {
    return useFetchChallenges
  },
  get useMappedBenefits() {
    return useMappedBenefits
  },
  get useFetchBenefits() {
    return useFetchBenefits
  },
  get useFetchZelvo() {
    return useFetchZelvo
  },
  get useZelvoDatesConfig() {
    return useZelvoDatesConfig
  },
  get useDeepMemo() {
    return useDeepMemo
  },
  get useMappedChallenges() {
    return useMappedChallenges
  },
  get useSplitLuckyTransactionVariants() {
    return useSplitLuckyTransactionVariants
  },
  get useInstallmentsIncentiveData() {
    return useInstallmentsIncentiveData
  },
  get useStandaloneBenefitAsInstallmentsData() {
    return useStandaloneBenefitAsInstallmentsData
  },
  get useCupoIncentiveData() {
    return useCupoIncentiveData
  },
}
