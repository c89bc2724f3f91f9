// As the server sends them. What mapped challenges hold has the same names in `benefitEnums`, with other members.

export const BenefitStatus = {
  GRANTED: 'GRANTED',
  REDEEMED: 'REDEEMED',
  EXPIRED: 'EXPIRED',
  LOST: 'LOST',
} as const
/**
 * The keys can serve as the type because each one equals its value; a member spelt differently on
 * its two sides would break that.
 */
export type BenefitStatus = keyof typeof BenefitStatus

/**
 * The mapped statuses also know `GRANTING_USER_LUCK_REQUIRED`, which has no member here.
 */
export const ChallengeStatus = {
  ELIGIBLE: 'ELIGIBLE',
  IN_PROGRESS: 'IN_PROGRESS',
  ACCOMPLISHED: 'ACCOMPLISHED',
  EXPIRED: 'EXPIRED',
  BLOCKED: 'BLOCKED',
  GRANTING_USER_ACTION_REQUIRED: 'GRANTING_USER_ACTION_REQUIRED',
} as const
export type ChallengeStatus = keyof typeof ChallengeStatus

/**
 * Has `CASHBACK` and `REFERRAL`, which `benefitEnums` lacks, but not its `DYNAMIC_DISCOUNT`.
 */
export const BenefitDefinitionType = {
  CREDIT_LINE_INCREASE: 'CREDIT_LINE_INCREASE',
  CREDIT_POLICY: 'CREDIT_POLICY',
  CASHBACK: 'CASHBACK',
  REFERRAL: 'REFERRAL',
  PERCENTAGE_DISCOUNT: 'PERCENTAGE_DISCOUNT',
  FIXED_DISCOUNT: 'FIXED_DISCOUNT',
  KEEP_CREDIT_LINE: 'KEEP_CREDIT_LINE',
} as const
export type BenefitDefinitionType = keyof typeof BenefitDefinitionType

export const ChallengeMode = {
  CLIENT_FIRST: 'CLIENT_FIRST',
  KEEP_BENEFIT: 'KEEP_BENEFIT',
  KEEP_BENEFIT_LOST_ONCE: 'KEEP_BENEFIT_LOST_ONCE',
} as const
export type ChallengeMode = keyof typeof ChallengeMode
