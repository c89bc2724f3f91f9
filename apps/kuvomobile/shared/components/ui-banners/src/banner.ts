export const BANNER_TYPE = {
  MULTI_MERCHANT: 'MULTI_MERCHANT',
  SINGLE_MERCHANT: 'SINGLE_MERCHANT',
  FEATURE_PHOTO: 'FEATURE_PHOTO',
  FEATURE_AVATAR: 'FEATURE_AVATAR',
  INCENTIVES: 'INCENTIVES',
  NEW_INCENTIVES: 'NEW_INCENTIVES',
} as const

export const BANNER_TYPE_SECTION = { BENEFITS: 'BENEFITS' } as const

/** Whoever lays out the campaign may name a kind that this version doesn't know yet. */
export type BannerType = keyof typeof BANNER_TYPE | (string & {})

/** How a campaign wants to look, by the names of the engagement service. */
export interface BannerStyle {
  subType?: string
  backgroundColor?: string
  backgroundTag?: string
  [key: string]: string | undefined
}

export interface BannerItem {
  id: string
  title?: string
  cardDescription?: string
  action: { text?: string; redirection?: string }
  allySlug?: string
  /** `subUri` is a merchant's logo. */
  image: { uri?: string; subUri?: string }
  layout: { type: BannerType }
  screenSection: string | null
  tag?: string
  style?: BannerStyle
  termsAndConditions?: string
  type?: string
}

/** What was pressed. */
export interface BannerClickPayload {
  allySlug?: string
  campaignId: string
  campaignDescription?: string
  campaignTitle?: string
  campaignType: BannerType
  redirection?: string
  position?: number
  termsAndConditions?: string
}
