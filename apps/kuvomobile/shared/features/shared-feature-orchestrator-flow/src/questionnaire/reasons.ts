// Why somebody leaves, by where they are.

/** A purchase as a whole. */
export const QuickPayAbandonQuestionnaireReason = {
  LATER: 'later',
  CHANGE_CART: 'change-cart',
  TOO_MANY_STEPS: 'too-many-steps',
  OTHER: 'other',
} as const

export const LoanSelectionAbandonReason = {
  LATER: 'later',
  INSTALMENT_TOO_HIGH: 'instalment-too-high',
  TOO_FEW_TERMS: 'too-few-terms',
  INTEREST: 'interest',
  OTHER: 'other',
} as const

export const LoanConfirmationAbandonReason = {
  LATER: 'later',
  TOTAL_TOO_HIGH: 'total-too-high',
  FIRST_DATE: 'first-date',
  OTHER: 'other',
} as const

export const PaymentMethodsAbandonReason = {
  LATER: 'later',
  METHOD_MISSING: 'method-missing',
  NOT_ENOUGH_CREDIT: 'not-enough-credit',
  OTHER: 'other',
} as const

export const CashAdvanceAbandonQuestionnaireReason = {
  LATER: 'later',
  TOO_EXPENSIVE: 'too-expensive',
  AMOUNT_TOO_LOW: 'amount-too-low',
  BANK_MISSING: 'bank-missing',
  OTHER: 'other',
} as const
