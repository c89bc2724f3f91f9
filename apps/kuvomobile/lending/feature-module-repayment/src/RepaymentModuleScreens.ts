import { RepayAmountSelectionScreen } from './amount/RepayAmountSelectionScreen'
import { RepaymentCorresponsalPINErrorScreen } from './corresponsal/RepaymentCorresponsalPINErrorScreen'
import { RepaymentCorresponsalPINSavedScreen } from './corresponsal/RepaymentCorresponsalPINSavedScreen'
import { RepaymentCorresponsalPINScreen } from './corresponsal/RepaymentCorresponsalPINScreen'
import { RepaymentWaitingCorresponsalPINScreen } from './corresponsal/RepaymentWaitingCorresponsalPINScreen'
import { DirectedPaymentAmountInputScreen } from './directed/DirectedPaymentAmountInputScreen'
import { DirectedPaymentWelcomeScreen } from './directed/DirectedPaymentWelcomeScreen'
import { RepaymentScreen } from './entry/RepaymentScreen'
import { RepaymentFeedbackScreen } from './feedback/RepaymentFeedbackScreen'
import { RepaymentUnexpectedError } from './feedback/RepaymentUnexpectedError'
import { RepaymentMethodScreen } from './method/RepaymentMethodScreen'
import { NequiSubscription } from './nequi/NequiSubscription'
import { NequiSubscriptionAcceptance } from './nequi/NequiSubscriptionAcceptance'
import { NequiSubscriptionInformation } from './nequi/NequiSubscriptionInformation'
import { NequiSubscriptionOnboarding } from './nequi/NequiSubscriptionOnboarding'
import { NequiSubscriptionWaiting } from './nequi/NequiSubscriptionWaiting'
import {
  NequiSubscriptionError,
  NequiSubscriptionSuccess,
  NequiUnexpectedError,
  NequiUnsubscribeError,
  NequiUnsubscribeSuccess,
} from './nequi/outcomes'
import { RepaymentDRUOInformativeScreen, RepaymentUpToDateInformativeScreen } from './notices/notices'
import { PaymentDetailsScreen } from './payments/PaymentDetailsScreen'
import { PaymentHistoryScreen } from './payments/PaymentHistoryScreen'
import { PaymentsPlaceholderScreen } from './payments/PaymentsPlaceholderScreen'
import { PaymentsScreen } from './payments/PaymentsScreen'
import { RepaymentPSEForm } from './pse/RepaymentPSEForm'
import { RepaymentNequiConfirmationScreen } from './waiting/RepaymentNequiConfirmationScreen'
import { RepaymentWaitingNequiTransactionScreen } from './waiting/RepaymentWaitingNequiTransactionScreen'
import { RepaymentWaitingPSETransactionScreen } from './waiting/RepaymentWaitingPSETransactionScreen'

/** The screens around paying back, each read when it is first opened. */
export const RepaymentModuleScreens = {
  get NequiSubscription() {
    return NequiSubscription
  },
  get NequiSubscriptionAcceptance() {
    return NequiSubscriptionAcceptance
  },
  get NequiSubscriptionError() {
    return NequiSubscriptionError
  },
  get NequiSubscriptionInformation() {
    return NequiSubscriptionInformation
  },
  get NequiSubscriptionOnboarding() {
    return NequiSubscriptionOnboarding
  },
  get NequiSubscriptionSuccess() {
    return NequiSubscriptionSuccess
  },
  get NequiSubscriptionWaiting() {
    return NequiSubscriptionWaiting
  },
  get NequiUnexpectedError() {
    return NequiUnexpectedError
  },
  get NequiUnsubscribeError() {
    return NequiUnsubscribeError
  },
  get NequiUnsubscribeSuccess() {
    return NequiUnsubscribeSuccess
  },
  get PaymentDetailsScreen() {
    return PaymentDetailsScreen
  },
  get PaymentHistoryScreen() {
    return PaymentHistoryScreen
  },
  get PaymentsScreen() {
    return PaymentsScreen
  },
  get RepayAmountSelectionScreen() {
    return RepayAmountSelectionScreen
  },
  get RepaymentCorresponsalPINErrorScreen() {
    return RepaymentCorresponsalPINErrorScreen
  },
  get RepaymentCorresponsalPINSavedScreen() {
    return RepaymentCorresponsalPINSavedScreen
  },
  get RepaymentCorresponsalPINScreen() {
    return RepaymentCorresponsalPINScreen
  },
  get RepaymentDRUOInformativeScreen() {
    return RepaymentDRUOInformativeScreen
  },
  get RepaymentFeedbackScreen() {
    return RepaymentFeedbackScreen
  },
  get RepaymentMethodScreen() {
    return RepaymentMethodScreen
  },
  get RepaymentNequiConfirmationScreen() {
    return RepaymentNequiConfirmationScreen
  },
  get RepaymentPSEForm() {
    return RepaymentPSEForm
  },
  get RepaymentScreen() {
    return RepaymentScreen
  },
  get RepaymentUnexpectedError() {
    return RepaymentUnexpectedError
  },
  get RepaymentUpToDateInformativeScreen() {
    return RepaymentUpToDateInformativeScreen
  },
  get RepaymentWaitingCorresponsalPINScreen() {
    return RepaymentWaitingCorresponsalPINScreen
  },
  get RepaymentWaitingNequiTransactionScreen() {
    return RepaymentWaitingNequiTransactionScreen
  },
  get RepaymentWaitingPSETransactionScreen() {
    return RepaymentWaitingPSETransactionScreen
  },
  get DirectedPaymentAmountInputScreen() {
    return DirectedPaymentAmountInputScreen
  },
  get DirectedPaymentWelcomeScreen() {
    return DirectedPaymentWelcomeScreen
  },
  get PaymentsPlaceholderScreen() {
    return PaymentsPlaceholderScreen
  },
}
