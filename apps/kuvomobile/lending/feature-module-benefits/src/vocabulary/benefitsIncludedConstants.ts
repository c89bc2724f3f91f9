/** A benefit of any other initiative counts as included. */
export const BenefitsIncludedType = {
  MARKETPLACE: 'MARKETPLACE_INCENTIVES',
  INCLUDED: 'INCLUDED',
  CUPO_POLICY: 'CUPO_POLICY',
} as const
export type BenefitsIncludedType = (typeof BenefitsIncludedType)[keyof typeof BenefitsIncludedType]

export const FinancialType = { ZUVERI: 'ZUVERI', CUPO: 'CUPO' } as const

// What analytics is told when a benefit leads to the products.
export const ExploreProductsScreenName = { CHALLENGE_DETAIL: 'CHALLENGE_DETAIL' } as const
export const ExploreProductsOrigin = { BENEFITS_MARKETPLACE_DETAIL: 'Benefits.Marketplace Detail' } as const
