export const TopUpPaymentStatus = { PENDING: 'PENDING', CONFIRMED: 'CONFIRMED', FAILED: 'FAILED' } as const

/** A status that this app doesn't know yet is no failure: people would pay for another one. */
export const isOver = (status?: string | null) =>
  status === TopUpPaymentStatus.CONFIRMED || status === TopUpPaymentStatus.FAILED

/** What the names of products and of their kinds begin with: "DATOS", "Minutos". */
export const TopUpProductCategory = {
  RECARGA: 'RECARGA',
  SALDO: 'SALDO',
  DATO: 'DATO',
  DATA: 'DATA',
  INTERNET: 'INTERNET',
  MINU: 'MINU',
  VOZ: 'VOZ',
} as const
export type TopUpProductCategory = keyof typeof TopUpProductCategory

/** The phone's number, among what an operator asks for. */
export const TopUpIdentifierName = { IDC: 'IDC' } as const
