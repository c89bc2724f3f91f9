/*
 * Serves merchants' profiles, their shops and what to look at next, along with a page that shows
 * the query it was opened with. Resolvers that need a known merchant go through `merchantNamed`,
 * which throws, and long lists are cut by `pageOf`. Favourites, the phone's position and the ends
 * of deals live in one state per person; the mutations write the first two, and `profileFor` reads
 * the favourites and deals back.
 */
import { html } from 'hono/html'
import type { Context, Domain } from '../../core/domain.ts'
import { notFound } from '../../core/errors.ts'
import { page } from '../../core/page.ts'
import { matches, stores } from '../marketplace/catalogue.ts'
import { findProducts } from '../marketplace/search.ts'
import { pageOf } from '../marketplace/stores.ts'
import { pictureUrl } from '../pictures/address.ts'
import { locationsOf } from './locations.ts'
import { dealEnds, merchantOf, profileOf } from './profiles.ts'

type Position = { latitude: number; longitude: number }

/** What a person chose among the merchants, and where their phone last was. */
const merchantsState = (): {
  favorites: Set<string>
  position?: Position
  /**
   * Fixed when the state is made, so that the ends don't move on with each profile that is read.
   */
  deals: ReturnType<typeof dealEnds>
} => ({
  favorites: new Set(),
  deals: dealEnds(),
})

const row = (collectionPosition: number, title: string, recommendationType: 'products' | 'stores') => ({
  title,
  isEnabled: true,
  collectionPosition,
  hasPagination: true,
  startDate: null,
  endDate: null,
  itemsAmountPerRequest: 5,
  maxItemsToShow: 10,
  category: title,
  recommendationType,
  shouldHideOnError: true,
})

export default {
  flags: {
    MERCHANT_PROFILE_V3_RELEASE: {
      config: [
        {
          screenName: 'FEATURE_MODULE_MERCHANT_PROFILE',
          recommendations: [row(1, 'Lo más llevado', 'products'), row(2, 'Tiendas parecidas', 'stores')],
        },
      ],
    },
  },
  routes: (app) => {
    // The marketing proxy counts who leaves for a merchant's web store, and forwards them.
    app.get('/marketing/mobile', (context) => {
      const facts = Object.entries(context.req.query())
      // The `html` tag escapes what the query held before it goes into the page.
      return context.html(
        page(
          'Vas a la tienda en línea',
          html`${facts.map(([name, value]) => html`<p><small>${name}</small><br /><span id="${name}">${value}</span></p>`)}`,
        ),
      )
    })
  },
  state: merchantsState,
  resolvers: {
    Query: {
      getMerchantProfileList: (_, { getMerchantProfileListBySlugInput: { merchantSlugList } }, context) => ({
        profileList: merchantSlugList.flatMap((slug: string) => {
          // An unknown slug is left out here, so one bad entry doesn't cost the others.
          const store = merchantOf(slug)
          return store ? [{ slug, name: store.name, logoUrl: pictureUrl(context, 'logo', store.icon) }] : []
        }),
      }),
      searchStores: (_, { searchStoresInput: { query, page, maxResult } }) => {
        const found = stores.filter(({ name }) => matches(name, query))
        return { stores: pageOf(found, page ?? 0, maxResult ?? 10).items }
      },
      getStoreLocations: (_, { getStoreLocationsBySlugInput: { merchantSlug } }) => {
        // Called for its throw alone. `locationsOf` works from the length of whatever text it gets
        // and could make up shops for an unknown slug.
        merchantNamed(merchantSlug)
        return { locations: locationsOf(merchantSlug) }
      },
      getMerchantProfile: (_, { getMerchantProfileBySlugInput: { merchantSlug } }, context) =>
        profileFor(merchantSlug, context),
      getMerchantProfileV3: (_, { getMerchantProfileBySlugV3Input: { merchantSlug } }, context) =>
        profileFor(merchantSlug, context),
      getMarketplaceMerchantProfileProductRecommendations: (_, args) => {
        const { allySlug, page, itemsAmountPerRequest } = args.getMarketplaceMerchantProfileProductRecommendationsInput
        // A wrong slug throws here; as a filter alone it would just give an empty list.
        const filters = [{ key: 'store-slug', value: merchantNamed(allySlug).slug }]
        const { items, pagination } = pageOf(
          findProducts({ filters, sort: 'ORDERS_DESC' }),
          page ?? 0,
          itemsAmountPerRequest ?? 5,
        )
        return { products: items, pagination }
      },
      getMarketplaceMerchantProfileStoreRecommendations: (_, args) => {
        const { allySlug, page, itemsAmountPerRequest } = args.getMarketplaceMerchantProfileStoreRecommendationsInput
        const { name, categories } = merchantNamed(allySlug)
        // Compared by name, so a namesake is left out along with the merchant itself. One shared
        // category is enough, and a merchant without categories has nobody alike.
        const alike = stores.filter(
          (store) => store.name !== name && store.categories.some((category) => categories.includes(category)),
        )
        const { items, pagination } = pageOf(alike, page ?? 0, itemsAmountPerRequest ?? 5)
        return { stores: items, pagination }
      },
    },
    Mutation: {
      setFavoriteMerchant: (_, { setFavoriteMerchantInput: { merchantSlug, isFavorite } }, { person, stateOf }) => {
        // Checked first, so that no unknown slug gets into the favourites.
        merchantNamed(merchantSlug)
        // The set is changed in place and not written back, which relies on `stateOf` handing out
        // the state it keeps.
        const { favorites } = stateOf(merchantsState, person)
        if (isFavorite) favorites.add(merchantSlug)
        else favorites.delete(merchantSlug)
        return isFavorite
      },
      updateClientDeviceLocation: (_, { updateDeviceLocationInput: position }, { person, stateOf }) => {
        stateOf(merchantsState, person).position = position
        return { success: true, message: null }
      },
    },
  },
} satisfies Domain

function merchantNamed(slug: string) {
  const merchant = merchantOf(slug)
  if (!merchant) throw notFound(`There is no merchant "${slug}"`)
  return merchant
}

function profileFor(slug: string, context: Context) {
  const { visitor, stateOf } = context
  // Without a visitor the state is a fresh one: no favourites, and deals whose ends count from
  // this request.
  const { favorites, deals } = visitor ? stateOf(merchantsState, visitor) : merchantsState()
  return { profile: profileOf(merchantNamed(slug), favorites.has(slug), deals, context) }
}
