/** The least that can be paid at once, in pesos. Whoever pays all they owe may pay less. */
export const MINIMUM_AMOUNT_COP = 1500

/** What a payment's transaction has come to. The server may know more words: those count as "not settled yet". */
export const TransactionStatusValues = { PENDING: 'PENDING', APPROVED: 'APPROVED', ERROR: 'ERROR' } as const

/** Why a transaction failed, where the app has words of its own for it. */
export const DUPLICATE_PAYMENT = 'DUPLICATE_PAYMENT'

export const PaymentMethods = { PSE: 'PSE', NEQUI: 'NEQUI', CORRESPONSAL: 'CORRESPONSAL' } as const
export type PaymentMethods = keyof typeof PaymentMethods

export const AvailabilityStatuses = {
  AVAILABLE: 'AVAILABLE',
  PARTIAL_AVAILABILITY: 'PARTIAL_AVAILABILITY',
  UNAVAILABLE: 'UNAVAILABLE',
} as const
export type AvailabilityStatuses = keyof typeof AvailabilityStatuses

/** Which of the offered amounts somebody pays. */
export const PaymentType = { MINIMUM: 'MINIMUM', OVERDUE: 'OVERDUE', TOTAL: 'TOTAL', OTHER: 'OTHER' } as const
export type PaymentType = keyof typeof PaymentType

export const TagType = { RECOMMENDED: 'RECOMMENDED' } as const
export type TagType = keyof typeof TagType

export const PaymentListLimit = 6
export const PaymentHistoryLimit = 20
export const PaymentsScreenTabIndex = 1

/** The form doesn't ask: clients are people, and pay as such. */
export const PSE_FORM_PERSON_TYPE_OPTIONS = [{ value: 'NATURAL' }, { value: 'LEGAL' }] as const

export const PSE_FORM_DOCUMENT_TYPE_OPTIONS = [
  { value: 'CC', label: 'C.C.' },
  { value: 'CE', label: 'C.E.' },
  { value: 'PP', label: 'Pasaporte' },
  { value: 'TI', label: 'T.I.' },
  { value: 'NIT', label: 'NIT' },
] as const
