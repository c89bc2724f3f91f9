import { boolean, enum as enumOf, gtValue, type InferOutput, nullable, number, object, pipe, string } from 'valibot'

export const ClientRecommendationTypes = { STORES: 'stores', PRODUCTS: 'products' } as const
export type ClientRecommendationTypes = (typeof ClientRecommendationTypes)[keyof typeof ClientRecommendationTypes]

const amount = pipe(number(), gtValue(0))

/** One carousel, as the flag service configures it for a screen. */
export const clientRecommendationSchema = object({
  title: nullable(string()),
  isEnabled: boolean(),
  collectionPosition: number(),
  hasPagination: boolean(),
  startDate: nullable(string()),
  endDate: nullable(string()),
  itemsAmountPerRequest: amount,
  maxItemsToShow: amount,
  category: string(),
  recommendationType: enumOf(ClientRecommendationTypes),
  shouldHideOnError: boolean(),
})

export type ClientRecommendation = InferOutput<typeof clientRecommendationSchema>
