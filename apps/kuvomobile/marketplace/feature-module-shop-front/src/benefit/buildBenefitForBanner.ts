import type { getEarliestExpiringBenefit } from '../data/benefits'

type ClientBenefit = NonNullable<Awaited<ReturnType<typeof getEarliestExpiringBenefit>>>

/** What the banner reads of a benefit. */
export interface BannerBenefit {
  formattedExpiresAt?: string | null
  benefit:
    | (Partial<Pick<NonNullable<ClientBenefit['benefit']>, 'id' | 'termsAndConditionsUrl'>> & {
        formattedPercentageDiscount?: string | null
        formattedFixedDiscount?: string | null
        benefitConditions?: {
          formattedMinOrderValue?: string | null
          formattedMaxOrderValue?: string | null
          allySlugs?: string[] | null
        } | null
      })
    | null
}

/** It names the merchant of the benefit with the same id. */
export interface Campaign {
  id: string
  'ally-name'?: string
}

type Translate = (key: string, values?: Record<string, unknown>) => string

/** A benefit in the banner's words; null for one that no campaign announces, or that is worth nothing. */
export function buildBenefitForBanner(
  { benefit, formattedExpiresAt }: BannerBenefit,
  campaigns: Campaign[] = [],
  t: Translate,
) {
  // An empty percentage gives way to the fixed discount.
  const discount = benefit?.formattedPercentageDiscount || benefit?.formattedFixedDiscount
  const campaign = benefit?.id ? campaigns.find(({ id }) => id === benefit.id) : undefined
  if (!discount || !campaign) return null

  const { formattedMinOrderValue: min, formattedMaxOrderValue: max, allySlugs } = benefit?.benefitConditions ?? {}
  const ally = campaign['ally-name']
  const range = min && max ? 'min-max' : min ? 'min-only' : max ? 'max-only' : 'default'
  const allies = !ally || !allySlugs?.length ? 'no-ally' : allySlugs.length === 1 ? 'single-ally' : 'multiple-allies'
  return {
    title: t('title', { discount }),
    subtitle: t(`subtitle.${range}.${allies}`, { min: min ?? '', max: max ?? '', ally: ally ?? '' }),
    termsText: t('terms-text', { expiresAt: formattedExpiresAt, interpolation: { escapeValue: false } }),
    termsLinkText: t('terms-link-text'),
    termsAndConditionsUrl: benefit?.termsAndConditionsUrl,
  }
}
