/** Of the promotion's record, in capitals as the server sends it. */
export const ZelvoBenefitStatus = { ELIGIBLE: 'ELIGIBLE', GRANTED: 'GRANTED', REDEEMED: 'REDEEMED' } as const
export type ZelvoBenefitStatus = keyof typeof ZelvoBenefitStatus
