export interface ValuePropSlide {
  id: string
  /** A remote picture, or "" for the packaged one. */
  imageUrl: string
  headline: string
  /** The slide's main line; analytics knows the slide by it. */
  subheadline: string
  text: string
  legal_approval_date: string
  active: boolean
  /** "#RRGGBB" */
  bgColor?: string
}

export interface ValuePropCarouselConfig {
  version: string
  autoRotationIntervalMs: number
  items: ValuePropSlide[]
}
