import { ampli } from '@kuvo/data-access-analytics'
import { useRecommendationsAmpliEvents } from '@kuvo/shared-hooks'
import { useMarketplaceAmpliEvents } from './useMarketplaceAmpliEvents'

const sent: unknown[] = []
beforeAll(() => {
  const done = { promise: Promise.resolve() }
  const track = (name: string, properties: unknown) => {
    sent.push([name, properties])
    return done
  }
  const ignore = () => done
  const instance = {
    add: ignore,
    remove: ignore,
    identify: ignore,
    setUserId: () => {},
    getDeviceId: () => undefined,
    track,
  }
  ampli.load({ client: { instance } })
})
beforeEach(() => {
  sent.length = 0
})

const seller = { id: 's', offer: { price: 80, listPrice: 100, discountPercentage: 20 } }
const item = { id: 'i', completeName: 'Sillón', store: { slug: 'casa' }, seller, productCategory: 'Hogar' }
const product = { id: 'p', category: 'Muebles', brand: { name: 'Lluvia' }, items: [item] }
// biome-ignore lint/suspicious/noExplicitAny: a product is what these read of it
const any = (value: object) => value as any

test('filters are told whole only when they were all open to choose', () => {
  const filteredValue = [
    { key: 'category-2', value: 'muebles' },
    { key: 'category-1', value: 'hogar' },
    { key: 'max-price', value: '900' },
  ]
  const { AMPLI_SELECT_APPLY_FILTERS } = useMarketplaceAmpliEvents()
  AMPLI_SELECT_APPLY_FILTERS({ filteredValue, screenName: 'A', sortBy: 'x' })
  AMPLI_SELECT_APPLY_FILTERS({ filteredValue, screenName: 'A', sortBy: 'x', isGlobalFilter: true })
  const short = { filteredValue: JSON.stringify(filteredValue), screenName: 'A' }
  expect(sent).toEqual([
    ['SELECT_APPLY_FILTERS', short],
    [
      'SELECT_APPLY_FILTERS',
      expect.objectContaining({
        ...short,
        sortBy: 'x',
        valCategoryLevel: 'Category',
        categoryLeafName: 'muebles',
        categoryPath: 'hogar/muebles',
        valPriceMax: 900,
      }),
    ],
  ])
})

test('a product without items isn’t worth an event, and one without a discount says so', () => {
  const { AMPLI_SELECT_PRODUCT } = useMarketplaceAmpliEvents()
  AMPLI_SELECT_PRODUCT({ product: any({ ...product, items: [] }) })
  const full = { ...item, seller: { id: 's', offer: { price: 100, listPrice: 100 } } }
  AMPLI_SELECT_PRODUCT({ index: 2, product: any({ ...product, items: [full] }) })
  expect(sent).toEqual([
    [
      'SELECT_PRODUCT',
      expect.objectContaining({
        position: 2,
        filteredValue: '',
        productDiscountPercentageFlag: false,
        productDiscountPercentage: undefined,
        categoryName: 'Muebles',
      }),
    ],
  ])
})

test('recommendations tell which carousel was touched', () => {
  const componentTemplate = any({ title: null, category: 'x', collectionPosition: 4 })
  const events = useRecommendationsAmpliEvents()
  events.AMPLI_SELECT_FAVORITE_ITEM({ product: any(product) })
  events.AMPLI_SELECT_PRODUCT({ index: 1, product: any(product), componentTemplate })
  events.AMPLI_SELECT_SELLER({
    index: 0,
    store: any({ id: 's', slug: 'casa', oms: { sellers: [] } }),
    componentTemplate,
  })
  const place = { categoryName: 'x', collectionPosition: 4, componentName: '' }
  expect(sent).toEqual([
    ['SELECT_FAVORITE_ITEMS', expect.objectContaining({ allySlug: 'casa', departmentName: 'Muebles' })],
    ['SELECT_PRODUCT', expect.objectContaining({ ...place, position: 1, departmentName: 'Hogar', filteredValue: '' })],
    [
      'SELECT_SELLER',
      {
        ...place,
        position: 0,
        allySlug: 'casa',
        sellerId: 's',
        isMarketplaceSeller: false,
        isShopPayingMerchant: false,
      },
    ],
  ])
})
