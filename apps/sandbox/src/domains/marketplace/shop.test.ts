/*
 * Exercises the shop from outside, with phones that query a running sandbox as guests or as
 * logged-in clients. `clientLike` makes a person and logs them in, `ask` sends a query and turns
 * an error in the answer into a thrown one, and the other shared helpers for searching and carts
 * build on `ask`. One sandbox serves the whole run, so the tests keep apart by taking phones and
 * clients of their own.
 */
import { randomUUID } from 'node:crypto'
import { type Json, type Phone, TestSandbox } from '../../testing/sandbox.ts'

const sandbox = new TestSandbox()
beforeAll(() => sandbox.start(), 30_000)
afterAll(() => sandbox.stop())

/**
 * Two calls with the same `like` give two separate people, which lets a test set a client against
 * a stranger who is otherwise alike.
 */
async function clientLike(like: string, changes: object = {}) {
  const phone = sandbox.phone()
  const person = await sandbox.newPerson(like, changes)
  await phone.logIn(person)
  return { phone, person }
}

async function ask(phone: Phone, query: string, variables: object = {}, headers: Record<string, string> = {}) {
  const { data, errors } = await phone.query(query, variables, headers)
  // GraphQL reports failures inside the answer; throwing the first lets a test expect it with
  // `rejects.toThrow`.
  if (errors) throw new Error(errors[0].message)
  return data
}

const search = (phone: Phone, input: object): Promise<Json> =>
  ask(
    phone,
    `query SearchProducts($input: SearchProductsInput!) { searchProducts(searchProductsInput: $input) {
      hits { id isFavorite brand { name } items { id seller { offer { price availableQuantity } } } }
      pagination { totalResults nextCursor } searchContext { name } } }`,
    { input: { useCursor: true, ...input } },
  ).then(({ searchProducts }) => searchProducts)

test('a search goes on where its last page ended, in the order that was asked for', async () => {
  const guest = sandbox.phone()
  const prices: number[] = []
  let cursor: string | null = null
  // The first page is asked for with a null cursor, so the request has to come before the check.
  do {
    const { hits, pagination }: Json = await search(guest, { sort: 'PRICE_ASC', size: 10, cursor })
    prices.push(...hits.map(({ items: [item] }: Json) => item.seller.offer.price))
    cursor = pagination.nextCursor
  } while (cursor)
  // `toSorted` copies, so `prices` stays as it arrived. The length then catches a page skipped or
  // served twice: 75 hits make seven pages of 10 and one of 5.
  expect(prices).toEqual(prices.toSorted((a, b) => a - b))
  expect(prices).toHaveLength(75)
  await expect(search(guest, { sort: 'CHEAPEST' })).rejects.toThrow('There is no order')
})

const filter = (key: string, value: string) => ({ key, value })
// Each row has a title, the filters and the number of hits. In the last one 4 is what one Calzado
// Cumbre sells; `shoes` deals its namesake 4 more, so 8 would mean that the name had matched both.
test.each([
  ['two values of one key', [filter('brand', 'Hilo'), filter('brand', 'Pisada')], 6],
  ['two keys', [filter('brand', 'Hilo'), filter('category-1', 'moda-mujer')], 2],
  ['a range of prices, with its ends', [filter('min-price', '58900'), filter('max-price', '69900')], 2],
  ['a size that only some have', [filter('talla', '42')], 2],
  ['a store by its slug', [filter('store-slug', 'la-tuerca')], 2],
  ['one of two sellers with the same name', [filter('sellername', 'Calzado Cumbre')], 4],
])('%s', async (_, filters, expected) => {
  const { pagination } = await search(sandbox.phone(), { filters })
  expect(pagination.totalResults).toBe(expected)
})

test('a favourite is one everywhere, and only for whoever marked it', async () => {
  const [ana, other] = await Promise.all([clientLike('ana'), clientLike('ana')])
  const input = { productId: '7012' }
  const save =
    'mutation Save($input: SaveFavoriteProductInput!) { saveFavoriteProduct(saveFavoriteProductInput: $input) }'
  await ask(ana.phone, save, { input })
  // Reads the mark from a search and from the product's details. The first hit for 'tenis' has to
  // be product 7012, or the two would speak of different products.
  const seenBy = async ({ phone }: typeof ana) => {
    const { hits } = await search(phone, { term: 'tenis' })
    const query = `query Detail($input: GetProductDetailsInput!) {
      getProductDetails(getProductDetailsInput: $input) { product { isFavorite } } }`
    const { getProductDetails } = await ask(phone, query, { input })
    return [hits[0].isFavorite, getProductDetails.product.isFavorite]
  }
  expect(await seenBy(ana)).toEqual([true, true])
  expect(await seenBy(other)).toEqual([false, false])
  await expect(ask(sandbox.phone(), save, { input })).rejects.toThrow('Unauthorized')
})

/**
 * A fresh key goes with each call, so that a second add of the same item isn't taken for a repeat
 * of the first.
 */
const addItem = (phone: Phone, itemId: string, quantity: number) =>
  ask(
    phone,
    `mutation Add($input: AddItemToCartInputV2!) { addItemToCartV2(input: $input) { cart { checkoutDetails { countItems } } } }`,
    { input: { itemId, quantity } },
    { 'x-kuvo-idempotency-key': randomUUID() },
  )

const total = async (phone: Phone) =>
  (await ask(phone, 'query Cart { getCartV2(input: { simulate: false }) { cart { checkoutDetails { countItems } } } }'))
    .getCartV2.cart.checkoutDetails.countItems

test('all ways into a client’s cart lead to the same one, with a token that ends', async () => {
  // The token lasts two seconds, and the steps up to the first `read` must fit in them: an expiry
  // there would still fail the test.
  const { phone } = await clientLike('lucia', { shopTokenSeconds: 2 })
  const login = async () => (await ask(phone, 'mutation L { vtexLogin { authOmsToken } }')).vtexLogin.authOmsToken
  const [token, strange] = [await login(), (await clientLike('lucia')).phone]
  const addOld = (holder: Phone, headers = {}) =>
    ask(
      holder,
      'mutation A($input: AddProductCartInput!) { addProductToClientCart(addProductCartInput: $input) { totalItems } }',
      { input: { sku: '700201', quantity: 1 } },
      headers,
    )
  await addItem(phone, '700201', 1)
  expect((await addOld(phone, { 'x-oms-kuvo-token': token })).addProductToClientCart.totalItems).toBe(2)
  // One from each way in makes 2 on both sides, so they share a cart.
  expect(await total(phone)).toBe(2)

  await expect(addOld(phone)).rejects.toThrow('must hold the token')
  await expect(addOld(strange, { 'x-oms-kuvo-token': token })).rejects.toThrow('somebody else’s')

  const read = () => ask(phone, 'query C { getClientCart { totalItems } }', {}, { 'x-oms-kuvo-token': token })
  let last: Json = await read()
  // Reads until the token ends. `catch` turns the rejection into a value, which stops the loop; if
  // no expiry came, the test's 30 seconds would.
  while (!(last instanceof Error)) last = await read().catch((error) => error)
  expect(last.message).toMatch('expired')
}, 30_000)

test('a guest’s cart is the phone’s, and nothing sells more than there is', async () => {
  const guest = sandbox.phone()
  // 3 fit into the 4 in stock, but 2 more would make 5. The refused adds leave the cart at 3.
  await addItem(guest, '700101', 3)
  await expect(addItem(guest, '700101', 2)).rejects.toThrow('Only 4 are left')
  await expect(addItem(guest, '700601', 1)).rejects.toThrow('Sold out')
  const { cartId } = (await ask(guest, 'mutation C { createGuestCart { cartId totalItems } }')).createGuestCart
  const { getGuestCart } = await ask(
    guest,
    'query G($id: String!) { getGuestCart(getGuestCartInput: $id) { totalItems items { sku quantity } } }',
    { id: cartId },
  )
  expect(getGuestCart).toEqual({ totalItems: 3, items: [{ sku: '700101', quantity: 3 }] })
  expect([await total(guest), await total(sandbox.phone())]).toEqual([3, 0])
})

test('what the shop offers depends on who asks', async () => {
  const offer = 'query O { marketplaceGuestOffer { zeroPercentOffer { isEligible installments eligibilityPath } } }'
  // The values come in the order in which the query names the fields, so reordering the query
  // changes the arrays below.
  const to = async (phone: Phone) => Object.values((await ask(phone, offer)).marketplaceGuestOffer.zeroPercentOffer)
  expect(await to(sandbox.phone())).toEqual([true, 3, 'GUEST_USER'])
  expect(await to((await clientLike('mateo')).phone)).toEqual([true, 6, 'PREAPPROVED_USER'])
  expect(await to((await clientLike('paula')).phone)).toEqual([false, 3, 'CLIENT_USER'])
})

test('only their owner changes the e-mail of an account, and to a free one', async () => {
  const { phone, person } = await clientLike('ana', { shopAccount: 'EMAIL_INVALID' })
  const account = `/client-account/v1/clients/${person.id}/account`
  const call = (method: string, path: string, body?: object, headers = phone.headers) =>
    sandbox.call(method, path, body, headers)
  expect((await call('GET', account)).body.status).toEqual({ value: 'INACTIVE', reason: 'EMAIL_INVALID' })
  const validate = async (email: string) =>
    (await call('POST', '/client-status/clients/email-validations', { email })).body.email
  expect(await validate('carlos@correo.test')).toEqual({ isValid: true, isUsed: true })
  expect(await validate('carlos')).toEqual({ isValid: false, isUsed: false })
  expect((await call('PATCH', account, { email: 'carlos@correo.test' })).status).toBe(409)
  // The id makes the address a new one for each person, so it is free when the test asks.
  const email = `${person.id}@nuevo.test`
  expect((await call('PATCH', account, { email }, (await clientLike('ana')).phone.headers)).status).toBe(401)
  expect((await call('PATCH', account, { email })).body).toEqual({ email, status: { value: 'ACTIVE', reason: null } })
})

test('favourites come by pages, the newest first', async () => {
  // 21 given at the start and one saved make 22: page 0 holds 20, with the saved one on top, and
  // page 1 the 2 oldest.
  const { phone } = await clientLike('ana', { favoriteProducts: 21 })
  await ask(
    phone,
    'mutation S($input: SaveFavoriteProductInput!) { saveFavoriteProduct(saveFavoriteProductInput: $input) }',
    {
      input: { productId: '7050' },
    },
  )
  const query = `query F($input: GetFavoriteProductsInput!) { getClient {
    favoriteProducts(getFavoriteProductsInput: $input) { totalProducts products { id } } } }`
  const read = async (page: number) =>
    (await ask(phone, query, { input: { page, size: 20 } })).getClient.favoriteProducts
  const [first, second] = [await read(0), await read(1)]
  expect([first.totalProducts, first.products.length, first.products[0].id]).toEqual([22, 20, '7050'])
  expect(second.products.map(({ id }: Json) => id)).toEqual(['7002', '7001'])
})
