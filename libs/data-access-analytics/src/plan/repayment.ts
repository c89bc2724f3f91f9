import { event } from './event'

/** Repayment, payments and transactions. */
export const repaymentEvents = {
  selectConfirmPayWithPse: event<{ bank: string }>(),
  selectContinue: event(),
  selectNextPaymentDetails: event(),
  selectOtherPaymentMethod: event(),
  selectPayDebt: event(),
  selectPayManually: event(),
  selectPreviousPaymentDetails: event<{ paymentId: string; amount: number | string }>(),
  selectRatesAndFees: event(),
  selectSeePaymentOptions: event(),
  selectTermsAndConditions: event(),
  selectTryAgain: event<{ error: string }>(),
  viewBankErrorWarning: event<{ bank: string }>(),
  viewPaymentMethodErrorWarning: event(),
  viewTransactionFeedback: event<{ paymentStatus: string; paymentMethod: string }>(),

  selectFilterTransactions: event<{ transactionType: string }>(),
  selectTransaction: event<{ transactionType: string }>(),
}
