/*
 * Builds what a merchant's page shows out of the catalogue. `merchantOf` finds the merchant behind
 * a slug, and `profileOf` gathers its products and derives the discount, categories and filter
 * chips from them. The ends of deals are passed in, so that a caller can hold them steady from one
 * request to the next.
 */
import { inDays, inMinutes } from '../../core/dates.ts'
import type { Context } from '../../core/domain.ts'
import { money } from '../../core/money.ts'
import { type Product, products, type Store, storeOf } from '../marketplace/catalogue.ts'
import { type Category, categories } from '../marketplace/categories.ts'
import { pictureUrl } from '../pictures/address.ts'

/** Sells only over its counters, and sent a logo that isn't there. */
const papelYNube: Store = {
  slug: 'papel-nube',
  name: 'Papel y Nube',
  icon: 'no-such-logo',
  categories: [],
  isVerified: false,
  isTopSeller: false,
  freeShippingFrom: null,
}
/** These have no web store. */
const withoutWebsite = ['la-tuerca', papelYNube.slug]
/** Has deals of every kind. */
const withDeals = 'pisada-fina'

/** Whoever also sells on a website of their own is another merchant there. */
const WEBSITE = /-ecommerce$/

/**
 * 'pisada-fina-ecommerce' finds the store 'pisada-fina' and returns a copy under the longer slug,
 * so the catalogue's own stays as it was. What goes by slug, such as favourites and deals, then
 * treats the two as different merchants.
 */
export function merchantOf(slug: string): Store | undefined {
  if (slug === papelYNube.slug) return papelYNube
  const store = storeOf(slug.replace(WEBSITE, ''))
  return store && { ...store, slug }
}

/**
 * One ends within the minute, one in a little over two days, and one ended yesterday.
 */
export const dealEnds = () => ({ soon: inMinutes(0.9), later: inDays(2.1), past: inDays(-1) })
type DealEnds = ReturnType<typeof dealEnds>

const productsOf = ({ slug }: Store) => products.filter(({ store }) => store === slug)

/**
 * `depth` has to fit `level`: 0 with the top categories, 1 with their subcategories, as it picks
 * which of a product's categories to compare.
 */
const soldIn = (store: Store, level: Category[], depth: number) =>
  level.filter(({ id }) => productsOf(store).some((product: Product) => product.categories[depth]?.id === id))

/**
 * Two keys, so the search narrows by both: this category, and in this store.
 */
const inStore = ({ slug }: Store, key: string, value: string) => [
  { key, value },
  { key: 'store-slug', value: slug },
]

/**
 * Taken from the first product of the whole catalogue in that category, whoever sells it.
 */
const iconOf = (category: string) => products.find((product) => product.categories[0]?.name === category)?.icon ?? 'tag'

function dealsOf(store: Store, { soon, later, past }: DealEnds, context: Context) {
  if (store.slug !== withDeals) return []
  const deal = (id: string, percentage: number, endDate: Date | null, icon: string) => ({
    id,
    percentage,
    upTo: percentage,
    startDate: inDays(-7),
    endDate,
    imageUrl: pictureUrl(context, 'product', icon),
    url: null,
  })
  // The ended deal is sent too; nothing here sorts them out by date.
  return [
    deal('soon', 30, soon, 'sneaker'),
    deal('later', 20, later, 'boot'),
    deal('past', 50, past, 'backpack'),
    deal('endless', 10, null, 'backpack'),
  ]
}

/** What both forms of a merchant's page are made of. */
export function profileOf(store: Store, isFavorite: boolean, ends: DealEnds, context: Context) {
  const { slug, name, isVerified, isTopSeller, freeShippingFrom } = store
  const sold = productsOf(store)
  // One answer for both the link and `zureZovaActive`, so the two agree.
  const hasWebsite = !withoutWebsite.includes(slug)
  // The 0 covers a merchant with no products, for whom `Math.max` would give -Infinity. It also
  // keeps the 'Ofertas' chip away, which needs a discount above 0.
  const discount = Math.max(0, ...sold.map((product) => product.discount))
  // Feeds the categories and the chips alike, so a category in which the merchant sells nothing
  // appears in neither.
  const firstLevel = soldIn(store, categories, 0)
  return {
    slug,
    name,
    description: `${name} vende en Kuvo desde 2019 y responde por cada pedido.`,
    website: hasWebsite ? `https://${slug}.example/inicio?origen=kuvo&tema=claro#ofertas` : null,
    logoUrl: pictureUrl(context, 'logo', store.icon),
    coverUrl: `http://${context.headers.get('host')}/images/shop/cover.png`,
    isFavorite,
    isNew: false,
    productsQuantity: sold.length,
    deals: dealsOf(store, ends, context),
    config: {
      zureZovaActive: hasWebsite,
      hasBnpl: true,
      hasBnpn: isVerified,
      hasRewards: isTopSeller,
      marketplaceActive: sold.length > 0,
    },
    categories: firstLevel.map((category) => ({
      slug: category.id,
      name: category.name,
      vtexCategories: [{ id: category.id, name: category.name, filters: inStore(store, 'category-1', category.id) }],
      subCategories: soldIn(store, category.subCategories, 1).map(({ id, name }) => ({
        slug: id,
        name,
        vtexCategories: [{ id, name, filters: inStore(store, 'category-2', id) }],
      })),
    })),
    allyBenefits: {
      freeShipping:
        freeShippingFrom === null
          ? null
          : {
              minimumOrderAmount: freeShippingFrom,
              minimumOrderAmountV2: freeShippingFrom,
              formattedMinimumOrderAmountV2: money(freeShippingFrom).formatted.full,
              freeShippingForAllProducts: false,
            },
      discount: { maximumDiscount: discount },
      verificationStatus: { isVerified, isTopSeller },
    },
    chipFilters: [
      { name: 'Todos', icon: 'bag', filters: [] },
      ...(discount > 0
        ? [{ name: 'Ofertas', icon: 'tag', filters: [{ key: 'regular-discount', value: 'true' }] }]
        : []),
      ...firstLevel.map(({ id, name }) => ({
        name,
        icon: iconOf(name),
        filters: [{ key: 'category-1', value: id }],
      })),
    ].map((chip) => ({ ...chip, icon: `https://iconos.example/chips/${chip.icon}.svg` })),
  }
}
