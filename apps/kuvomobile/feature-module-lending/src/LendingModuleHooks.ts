import { useDirectTransactionFactory, useLuckyTransactionFactory } from './benefits/aggregation/factories'
import {
  useBenefitsCategorization,
  useMappedBenefits,
  useMappedChallenges,
  useSplitLuckyTransactionVariants,
} from './benefits/aggregation/lists'
import { useBenefitsCarouselData } from './benefits/aggregation/useBenefitsCarouselData'
import { useBenefitsV2 } from './benefits/aggregation/useBenefitsV2'
import { useChallengeStatusOverrides } from './benefits/aggregation/useChallengeStatusOverrides'
import { useChosenBenefit } from './benefits/aggregation/useChosenBenefit'
import { useDeepMemo } from './benefits/aggregation/useDeepMemo'
import {
  useCupoIncentiveData,
  useInstallmentsIncentiveData,
  useStandaloneBenefitAsInstallmentsData,
} from './benefits/aggregation/useInstallmentsIncentiveData'
import { useFetchBenefits, useFetchChallenges, useFetchZelvo } from './benefits/data/useFetchBenefits'
import { useZelvoDatesConfig } from './benefits/data/useZelvoDatesConfig'
import { useBenefitSprigSurvey } from './benefits/surveys/useBenefitSprigSurvey'
import { useBenefitSurveyHandler } from './benefits/surveys/useBenefitSurveyHandler'
import { useSpinningWheelResultModal } from './benefits/wheel/useSpinningWheelResultModal'
import { useMessageRotation } from './benefits/winners/useMessageRotation'
import { useLoansInGoodStanding } from './documents/data/certificates'
import { useGetUserRole } from './loading/useGetUserRole'
import { usePayments } from './payments/usePayments'

/** Lending's hooks for the homes, the journeys and its own screens. */
export const LendingModuleHooks = {
  get useBenefitSprigSurvey() {
    return useBenefitSprigSurvey
  },
  get useBenefitSurveyHandler() {
    return useBenefitSurveyHandler
  },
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
  get useSpinningWheelResultModal() {
    return useSpinningWheelResultModal
  },
  get useMessageRotation() {
    return useMessageRotation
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
  get useLoansInGoodStanding() {
    return useLoansInGoodStanding
  },
  get useGetUserRole() {
    return useGetUserRole
  },
  get usePayments() {
    return usePayments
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
