import { LendingModuleScreens } from '@kuvo/feature-module-lending'
import { FeatureModuleLendingRoutes as Routes } from '@kuvo/util-navigation'
import type { ComponentType } from 'react'
import { NequiScreens } from './NequiScreens'
import { RepaymentCorresponsalPINErrorScreen, RepaymentScreens } from './RepaymentScreens'

/**
 * The stack's screens for paying, for what was paid, and for the wallet. Where a beginning is named, a link to the step
 * leads there; the others ask the server for what they show.
 */
export const repaymentRoutes: [name: string, getComponent: () => ComponentType, beginning?: string][] = [
  [Routes.REPAY, () => LendingModuleScreens.RepaymentScreen],
  [Routes.REPAY_AMOUNT_SELECTION, () => RepaymentScreens.RepayAmountSelectionScreen, Routes.REPAY],
  [Routes.REPAY_METHOD_SELECTION, () => RepaymentScreens.RepaymentMethodScreen, Routes.REPAY],
  [Routes.REPAY_PSE_FORM, () => RepaymentScreens.RepaymentPSEForm, Routes.REPAY],
  [Routes.REPAY_WAITING_PSE, () => LendingModuleScreens.RepaymentWaitingPSETransactionScreen, Routes.REPAY],
  [Routes.REPAY_NEQUI_CONFIRMATION, () => RepaymentScreens.RepaymentNequiConfirmationScreen, Routes.REPAY],
  [Routes.REPAY_WAITING_NEQUI, () => LendingModuleScreens.RepaymentWaitingNequiTransactionScreen, Routes.REPAY],
  [
    Routes.REPAY_WAITING_CORRESPONSAL_PIN,
    () => LendingModuleScreens.RepaymentWaitingCorresponsalPINScreen,
    Routes.REPAY,
  ],
  [Routes.REPAY_CORRESPONSAL_PIN, () => RepaymentScreens.RepaymentCorresponsalPINScreen, Routes.REPAY],
  [Routes.REPAY_CORRESPONSAL_PIN_SAVED, () => RepaymentScreens.RepaymentCorresponsalPINSavedScreen, Routes.REPAY],
  [Routes.REPAY_CORRESPONSAL_PIN_ERROR, () => RepaymentCorresponsalPINErrorScreen, Routes.REPAY],
  [Routes.REPAY_DRUO_INFORMATIVE, () => RepaymentScreens.RepaymentDRUOInformativeScreen, Routes.REPAY],
  [Routes.REPAY_UP_TO_DATE_INFORMATIVE, () => RepaymentScreens.RepaymentUpToDateInformativeScreen, Routes.REPAY],
  [Routes.REPAY_FEEDBACK, () => RepaymentScreens.RepaymentFeedbackScreen],
  [Routes.REPAY_UNEXPECTED_ERROR, () => RepaymentScreens.RepaymentUnexpectedError, Routes.REPAY],

  [Routes.NEQUI_SUBSCRIPTION, () => LendingModuleScreens.NequiSubscription],
  [Routes.NEQUI_SUBSCRIPTION_ONBOARDING, () => NequiScreens.NequiSubscriptionOnboarding, Routes.NEQUI_SUBSCRIPTION],
  [Routes.NEQUI_SUBSCRIPTION_ACCEPTANCE, () => NequiScreens.NequiSubscriptionAcceptance, Routes.NEQUI_SUBSCRIPTION],
  [Routes.NEQUI_SUBSCRIPTION_WAITING, () => NequiScreens.NequiSubscriptionWaiting, Routes.NEQUI_SUBSCRIPTION],
  [Routes.NEQUI_SUBSCRIPTION_INFORMATION, () => NequiScreens.NequiSubscriptionInformation, Routes.NEQUI_SUBSCRIPTION],
  [Routes.NEQUI_SUBSCRIPTION_SUCCESS, () => NequiScreens.NequiSubscriptionSuccess],
  [Routes.NEQUI_SUBSCRIPTION_ERROR, () => NequiScreens.NequiSubscriptionError],
  [Routes.NEQUI_UNSUBSCRIBE_SUCCESS, () => NequiScreens.NequiUnsubscribeSuccess, Routes.NEQUI_SUBSCRIPTION],
  [Routes.NEQUI_UNSUBSCRIBE_ERROR, () => LendingModuleScreens.NequiUnsubscribeError, Routes.NEQUI_SUBSCRIPTION],
  [Routes.NEQUI_UNEXPECTED_ERROR, () => NequiScreens.NequiUnexpectedError, Routes.NEQUI_SUBSCRIPTION],

  [Routes.PAYMENT_DETAILS, () => LendingModuleScreens.PaymentDetailsScreen],
  [Routes.PAYMENT_HISTORY, () => LendingModuleScreens.PaymentHistoryScreen],
]
