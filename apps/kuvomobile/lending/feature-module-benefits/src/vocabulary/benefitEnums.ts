// As mapped challenges hold them, in small letters. What the server sends as it is: `benefitSchemaEnums`.

export const ChallengeStatus = {
  ELIGIBLE: 'eligible',
  IN_PROGRESS: 'in_progress',
  ACCOMPLISHED: 'accomplished',
  EXPIRED: 'expired',
  BLOCKED: 'blocked',
  GRANTING_USER_ACTION_REQUIRED: 'granting_user_action_required',
  GRANTING_USER_LUCK_REQUIRED: 'granting_user_luck_required',
} as const
export type ChallengeStatus = (typeof ChallengeStatus)[keyof typeof ChallengeStatus]

export const BenefitStatus = {
  GRANTED: 'granted',
  REDEEMED: 'redeemed',
  EXPIRED: 'expired',
  BLOCKED: 'blocked',
} as const
export type BenefitStatus = (typeof BenefitStatus)[keyof typeof BenefitStatus]

export const ChallengeType = {
  CREDIT_LINE_INCREASE: 'credit_line_increase',
  CREDIT_POLICY: 'credit_policy',
  FIXED_DISCOUNT: 'fixed_discount',
  PERCENTAGE_DISCOUNT: 'percentage_discount',
  KEEP_CREDIT_LINE: 'keep_credit_line',
} as const
export type ChallengeType = (typeof ChallengeType)[keyof typeof ChallengeType]

/** In capitals here too: a mapped type is compared after `toUpperCase`. */
export const BenefitDefinitionType = {
  CREDIT_LINE_INCREASE: 'CREDIT_LINE_INCREASE',
  CREDIT_POLICY: 'CREDIT_POLICY',
  KEEP_CREDIT_LINE: 'KEEP_CREDIT_LINE',
  PERCENTAGE_DISCOUNT: 'PERCENTAGE_DISCOUNT',
  FIXED_DISCOUNT: 'FIXED_DISCOUNT',
  DYNAMIC_DISCOUNT: 'DYNAMIC_DISCOUNT',
} as const
export type BenefitDefinitionType = (typeof BenefitDefinitionType)[keyof typeof BenefitDefinitionType]

/** How a challenge that was accomplished grants its benefit. */
export const BenefitGrantingStrategyType = {
  Direct: 'DIRECT',
  SpinningWheel: 'SPINNING_WHEEL',
  Choice: 'CHOICE',
  LuckyTransaction: 'LUCKY_TRANSACTION',
} as const
export type BenefitGrantingStrategyType = (typeof BenefitGrantingStrategyType)[keyof typeof BenefitGrantingStrategyType]

export const LuckyTransactionVariant = {
  KEEP_CUPO_BOOST: 'keep-cupo-boost',
  INCREASE_CUPO_BOOST: 'increase-cupo-boost',
  ZELVO: 'zelvo',
} as const
export type LuckyTransactionVariant = (typeof LuckyTransactionVariant)[keyof typeof LuckyTransactionVariant]

/** Tells the items of the benefits carousel apart. */
export const BenefitKind = {
  CHALLENGE: 'challenge',
  STANDALONE: 'standalone',
  VIEWALL: 'viewall',
  CUPO_POLICY: 'cupo_policy',
  ZELVO: 'zelvo',
} as const
export type BenefitKind = (typeof BenefitKind)[keyof typeof BenefitKind]
