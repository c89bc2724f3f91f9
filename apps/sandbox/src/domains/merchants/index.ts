import type { Domain } from '../../core/domain.ts'
import { notFound } from '../../core/errors.ts'
import { matches, storeOf, stores } from '../marketplace/catalogue.ts'
import { pageOf } from '../marketplace/stores.ts'
import { pictureUrl } from '../pictures/address.ts'
import { locationsOf } from './locations.ts'

type Position = { latitude: number; longitude: number }

/** What a person chose among the merchants, and where their phone last was. */
export const merchantsState = (): { favorites: Set<string>; position?: Position } => ({ favorites: new Set() })

export default {
  state: merchantsState,
  resolvers: {
    Query: {
      getMerchantProfileList: (_, { getMerchantProfileListBySlugInput: { merchantSlugList } }, context) => ({
        profileList: merchantSlugList.flatMap((slug: string) => {
          const store = storeOf(slug)
          return store ? [{ slug, name: store.name, logoUrl: pictureUrl(context, 'logo', store.icon) }] : []
        }),
      }),
      searchStores: (_, { searchStoresInput: { query, page, maxResult } }) => {
        const found = stores.filter(({ name }) => matches(name, query))
        return { stores: pageOf(found, page ?? 0, maxResult ?? 10).items }
      },
      getStoreLocations: (_, { getStoreLocationsBySlugInput: { merchantSlug } }) => {
        if (!storeOf(merchantSlug)) throw notFound(`There is no merchant "${merchantSlug}"`)
        return { locations: locationsOf(merchantSlug) }
      },
    },
    Mutation: {
      setFavoriteMerchant: (_, { setFavoriteMerchantInput: { merchantSlug, isFavorite } }, { person, stateOf }) => {
        if (!storeOf(merchantSlug)) throw notFound(`There is no merchant "${merchantSlug}"`)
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
