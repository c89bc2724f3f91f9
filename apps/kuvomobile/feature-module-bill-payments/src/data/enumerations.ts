export const TopUpPaymentStatus = { PENDING: 'PENDING', CONFIRMED: 'CONFIRMED', FAILED: 'FAILED' } as const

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
