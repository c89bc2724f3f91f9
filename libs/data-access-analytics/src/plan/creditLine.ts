import { event } from './event'

/** Credit line, benefits and credit originations. */
export const creditLineEvents = {
  selectBenefits: event(),
  selectBuyWithCupo: event(),
  selectBuyWithZuveri: event(),
  selectBuyWithPse: event(),
  selectCashAdvanceRequestIntroduction: event(),
  selectCashAdvanceRequestStart: event(),
  selectChallengeDetail: event<{ screenName: string; challengeId: string; status: string }>(),
  selectCupoInfo: event(),
  viewCupoDetailsModal: event(),
  selectGetPreapproval: event(),
  selectGoShop: event(),
  selectZuveriInfo: event(),
  selectSystemBannerCta: event<{ screenName: string; systemBannerType: string }>(),
  viewSystemBanner: event<{ systemBannerType: string }>(),
  viewFirstPurchaseModal: event(),

  viewGuaranteeModal: event(),
  selectInitiateSpinningWheel: event(),
  viewSpinningWheelResult: event(),

  papExpiredApplicationContinue: event(),
  papExploreKuvo: event<{ exitStep: string }>(),
  papRecoverableErrorContinue: event(),
  selectBannerPreapproval: event(),
  selectResumePreapproval: event(),
}
