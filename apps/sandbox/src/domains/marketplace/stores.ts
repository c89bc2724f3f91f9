/*
 * Shapes catalogue stores and lists for the GraphQL schema. `storeFields` works out one field at a
 * time from a store, `allyOf` builds the small form with a logo, and `pageOf` cuts a ready list
 * into numbered pages.
 */
import type { Context } from '../../core/domain.ts'
import { pictureUrl } from '../pictures/address.ts'
import { products, type Store } from './catalogue.ts'

/** How the schema's type `Store` reads a store of the catalogue. */
export const storeFields = {
  id: ({ slug }: Store) => slug,
  website: ({ slug }: Store) => `https://${slug}.example`,
  verificationStatus: ({ isVerified, isTopSeller }: Store) => ({
    isVerified,
    isTopSeller,
    highlightedQuality: isTopSeller,
    onTimeDelivery: isTopSeller,
    securePurchase: isVerified,
  }),
  category: categoriesOf,
  categories: categoriesOf,
  logos: ({ slug, icon }: Store, _: unknown, context: Context) => {
    // As it happens: one store never sent a logo, another only a wide one.
    if (slug === 'la-tuerca') return []
    return [{ type: slug === 'cuento-largo' ? 'BANNER' : 'SQUARED', url: pictureUrl(context, 'logo', icon) }]
  },
  oms: ({ slug, name }: Store) => ({
    sellers: [{ id: slug, name, productsQuantity: products.filter(({ store }) => store === slug).length }],
  }),
}

/**
 * Has to stay a function declaration: `storeFields` above uses it while the module loads, before a
 * `const` would have its value.
 */
function categoriesOf({ categories }: Store) {
  return categories.map((name) => ({ name }))
}

/** The schema's type `Ally` and its like. */
export const allyOf = ({ slug, name, icon }: Store, context: Pick<Context, 'headers'>) => ({
  slug,
  name,
  logo: pictureUrl(context, 'logo', icon),
})

export function pageOf<Item>(items: Item[], page = 0, size = 5) {
  // Pages count from 0, and an empty list still has one, so `lastPage` is never -1. 12 items by 5
  // make 3 pages: page 2 holds the last 2 and has no next.
  const totalPages = Math.max(1, Math.ceil(items.length / size))
  return {
    items: items.slice(page * size, (page + 1) * size),
    pagination: {
      firstPage: 0,
      lastPage: totalPages - 1,
      previousPage: page > 0 ? page - 1 : null,
      nextPage: page + 1 < totalPages ? page + 1 : null,
      currentPage: page,
      totalPages,
      totalResults: items.length,
    },
  }
}
