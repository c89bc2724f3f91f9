/*
 * Gathers lending's screens in one object, so that the journeys hosting them depend on a name and
 * not on a path inside this package. A member hands back the component itself, neither rendered
 * nor wrapped, so its props and its identity are those of the component. The object holds no order
 * and no navigation: which screen follows which is settled by the journeys and the screens. A new
 * screen needs its import and a getter of the same name.
 */
import { BenefitDetailsScreen } from './benefits/details/BenefitDetailsScreen'
import { DynamicDiscountScreen } from './benefits/dynamic-discount/DynamicDiscountScreen'
import { BenefitProfileScreen } from './benefits/profile/BenefitProfileScreen'
import { SpinningWheelDetailsScreen } from './benefits/wheel/SpinningWheelDetailsScreen'
import { ZelvoDetailsScreen } from './benefits/zelvo/ZelvoDetailsScreen'
import { BalancePlaceholderScreen } from './credits/BalancePlaceholderScreen'
import { BalanceScreen } from './credits/BalanceScreen'
import { CreditsPlaceholderScreen } from './credits/CreditsPlaceholderScreen'
import { CreditsScreen } from './credits/CreditsScreen'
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
import { PaymentDetailsScreen } from './payments/PaymentDetailsScreen'
import { PaymentHistoryScreen } from './payments/PaymentHistoryScreen'
import { PaymentsPlaceholderScreen } from './payments/PaymentsPlaceholderScreen'
import { PaymentsScreen } from './payments/PaymentsScreen'
import { RepayAmountSelectionScreen } from './repayment/amount/RepayAmountSelectionScreen'
import { RepaymentCorresponsalPINErrorScreen } from './repayment/corresponsal/RepaymentCorresponsalPINErrorScreen'
import { RepaymentCorresponsalPINSavedScreen } from './repayment/corresponsal/RepaymentCorresponsalPINSavedScreen'
import { RepaymentCorresponsalPINScreen } from './repayment/corresponsal/RepaymentCorresponsalPINScreen'
import { RepaymentWaitingCorresponsalPINScreen } from './repayment/corresponsal/RepaymentWaitingCorresponsalPINScreen'
import { RepaymentScreen } from './repayment/entry/RepaymentScreen'
import { RepaymentFeedbackScreen } from './repayment/feedback/RepaymentFeedbackScreen'
import { RepaymentUnexpectedError } from './repayment/feedback/RepaymentUnexpectedError'
import { RepaymentMethodScreen } from './repayment/method/RepaymentMethodScreen'
import { RepaymentDRUOInformativeScreen, RepaymentUpToDateInformativeScreen } from './repayment/notices/notices'
import { RepaymentPSEForm } from './repayment/pse/RepaymentPSEForm'
import { RepaymentNequiConfirmationScreen } from './repayment/waiting/RepaymentNequiConfirmationScreen'
import { RepaymentWaitingNequiTransactionScreen } from './repayment/waiting/RepaymentWaitingNequiTransactionScreen'
import { RepaymentWaitingPSETransactionScreen } from './repayment/waiting/RepaymentWaitingPSETransactionScreen'
import { BNPLTransactionDetailsScreen } from './transactions/details/BNPLTransactionDetailsScreen'
import { BNPNTransactionDetailsScreen } from './transactions/details/BNPNTransactionDetailsScreen'
import { DirectedPaymentAmountInputScreen } from './transactions/directed/DirectedPaymentAmountInputScreen'
import { DirectedPaymentWelcomeScreen } from './transactions/directed/DirectedPaymentWelcomeScreen'

/** The screens that journeys host, each read when it is first opened. */
export const LendingModuleScreens = {
  // The getter puts off reading the import until a journey asks for the screen, which also keeps
  // import cycles from finding it undefined while the object is built. Anything that reads the
  // values in bulk, such as a spread or Object.values, runs the getters at once and undoes this.
  get BenefitDetailsScreen() {
    return BenefitDetailsScreen
  },
  get BenefitProfileScreen() {
    return BenefitProfileScreen
  },
  get DynamicDiscountScreen() {
    return DynamicDiscountScreen
  },
  get SpinningWheelDetailsScreen() {
    return SpinningWheelDetailsScreen
  },
  get ZelvoDetailsScreen() {
    return ZelvoDetailsScreen
  },
  // The placeholders are entries of their own beside the real screens. Nothing here switches
  // between the two; whoever hosts them chooses.
  get BalancePlaceholderScreen() {
    return BalancePlaceholderScreen
  },
  get BalanceScreen() {
    return BalanceScreen
  },
  get CreditsScreen() {
    return CreditsScreen
  },
  get NequiSubscription() {
    return NequiSubscription
  },
  get NequiSubscriptionAcceptance() {
    return NequiSubscriptionAcceptance
  },
  // The error and success screens of subscribing and unsubscribing share one module with
  // NequiUnexpectedError, so reading one of these five loads the code of the others too.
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
  // Comes from the same module as RepaymentUpToDateInformativeScreen; the two notices are loaded
  // together.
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
  // A component like the others, though its name doesn't end in Screen. Journeys refer to the key,
  // so renaming it breaks them.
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
  // Waiting has a screen of its own for each of three ways to pay: this one and the two for Nequi
  // and PSE below. They are separate components, so a change to one doesn't carry over to the
  // others.
  get RepaymentWaitingCorresponsalPINScreen() {
    return RepaymentWaitingCorresponsalPINScreen
  },
  get RepaymentWaitingNequiTransactionScreen() {
    return RepaymentWaitingNequiTransactionScreen
  },
  get RepaymentWaitingPSETransactionScreen() {
    return RepaymentWaitingPSETransactionScreen
  },
  // This name and the next differ in a single letter but lead to two different components, so take
  // care which one a journey is given.
  get BNPLTransactionDetailsScreen() {
    return BNPLTransactionDetailsScreen
  },
  get BNPNTransactionDetailsScreen() {
    return BNPNTransactionDetailsScreen
  },
  get DirectedPaymentAmountInputScreen() {
    return DirectedPaymentAmountInputScreen
  },
  get DirectedPaymentWelcomeScreen() {
    return DirectedPaymentWelcomeScreen
  },
  // Stands apart from CreditsScreen further up, though the two belong to the same folder; the
  // position in the object has no effect.
  get CreditsPlaceholderScreen() {
    return CreditsPlaceholderScreen
  },
  get PaymentsPlaceholderScreen() {
    return PaymentsPlaceholderScreen
  },
}
