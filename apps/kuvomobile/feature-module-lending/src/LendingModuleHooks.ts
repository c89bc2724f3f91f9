/*
 * Gathers lending's hooks in one object, so that other packages need not know which folder holds
 * which hook. The members are getters that hand back the imported function without calling it, and
 * the rules of hooks apply to the caller as with a direct import. Several are building blocks of
 * useBenefitsV2, which fetches, maps, overrides and sorts in one go; the separate ones serve
 * callers that need a single step.
 */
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
import { useZuveriPreapproval } from './state/useZuveriPreapproval'

/**
 * To be had both by name and through the object below; the two give the same function.
 */
export { useZelvoDatesConfig }

/** Lending's hooks for the homes, the journeys and its own screens. */
export const LendingModuleHooks = {
  // A getter reads the import when the member is used, not when the object is built. In an import
  // cycle a plain property could be evaluated before the hook's module has run. Copying the object
  // with a spread runs the getters and loses that delay.
  get useBenefitsCarouselData() {
    return useBenefitsCarouselData
  },
  get useLoansInGoodStanding() {
    return useLoansInGoodStanding
  },
  get usePayments() {
    return usePayments
  },
  get useZuveriPreapproval() {
    return useZuveriPreapproval
  },
  // Gives a constant "off" result to whoever isn't a client with the programme released, so
  // callers can use it without asking first.
  get useBenefitsV2() {
    return useBenefitsV2
  },
  // Takes the split challenges and the mapped benefits, in that order, and returns the active and
  // the redeemed ones apart.
  get useBenefitsCategorization() {
    return useBenefitsCategorization
  },
  // Its applyChallengeOverrides and isLoaded go into useMappedChallenges together.
  get useChallengeStatusOverrides() {
    return useChallengeStatusOverrides
  },
  get useBenefitSprigSurvey() {
    return useBenefitSprigSurvey
  },
  get useSpinningWheelResultModal() {
    return useSpinningWheelResultModal
  },
  // Reads the choice stored on this phone, so isChosenBenefitLoaded has to be true before an empty
  // choice means that there is none.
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
  // Like useFetchBenefits and useFetchZelvo it is given a query key and isEnabled; useBenefitsV2
  // takes its keys from lendingCacheKeys, and the same key means the same cached answer.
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
  get useGetUserRole() {
    return useGetUserRole
  },
  // Works on the output of useMappedChallenges, and its own output is what
  // useBenefitsCategorization takes first.
  get useSplitLuckyTransactionVariants() {
    return useSplitLuckyTransactionVariants
  },
  // Null without a number of instalments in the zero-percent offer, so a caller must be ready to
  // show no card.
  get useInstallmentsIncentiveData() {
    return useInstallmentsIncentiveData
  },
  // Null without an item, or with one that has no number of instalments.
  get useStandaloneBenefitAsInstallmentsData() {
    return useStandaloneBenefitAsInstallmentsData
  },
  // Null unless both the item and the zero-percent offer can be shown, since its card sets the two
  // side by side.
  get useCupoIncentiveData() {
    return useCupoIncentiveData
  },
}
