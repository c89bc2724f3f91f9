import { randomUUID } from 'node:crypto'
import { type Json, type Phone, TestSandbox } from '../../testing/sandbox.ts'

const sandbox = new TestSandbox()
beforeAll(() => sandbox.start(), 30_000)
afterAll(() => sandbox.stop())

async function clientLike(like: string) {
  const phone = sandbox.phone()
  const person = await sandbox.newPerson(like)
  await phone.logIn(person)
  return { phone, person }
}

const cartFields = `cart {
  checkoutDetails { countItems hasInsufficientStockItems }
  itemsBySeller { items { itemId quantity isSelected state offer { priceAmount earlierPriceAmount } } }
  packages { id options { id selected costs { price } } }
  totals { subtotalAmount discountAmount shippingAmount totalAmount discountDetails { type discountAmount } } }`

/** `ask(phone, 'removeItemFromCartV2', 'RemoveItemFromCartInputV2', { itemId })` gives the cart. */
async function ask(phone: Phone, field: string, type: string, input: object, fields = cartFields, headers = {}) {
  const kind = field.startsWith('get') ? 'query' : 'mutation'
  const answer = await phone.query(
    `${kind} X($input: ${type}!) { ${field}(input: $input) { ${fields} } }`,
    { input },
    headers,
  )
  if (answer.errors) throw new Error(answer.errors[0].message)
  return answer.data[field].cart
}

const read = (phone: Phone, simulate = true) => ask(phone, 'getCartV2', 'GetCartInputV2', { simulate })
const add = (phone: Phone, itemId: string, quantity = 1) =>
  ask(phone, 'addItemToCartV2', 'AddItemToCartInputV2', { itemId, quantity }, cartFields, {
    'x-kuvo-idempotency-key': randomUUID(),
  })
const update = (phone: Phone, ...items: object[]) =>
  ask(phone, 'updateCartItemsV2', 'UpdateCartItemsInputV2', { items })
const itemsOf = (cart: Json) => cart.itemsBySeller.flatMap(({ items }: Json) => items)
const statesOf = (cart: Json) => itemsOf(cart).map(({ state }: Json) => state)

test('what happens to an item while it lies in a cart is found when the shop is asked', async () => {
  const { phone, person } = await clientLike('lucia')
  await add(phone, '700201', 3)
  const meanwhile = (change: object) =>
    sandbox.call('POST', `/people/${person.id}/cart`, { itemId: '700201', ...change })
  const price = itemsOf(await read(phone))[0].offer.priceAmount

  await meanwhile({ stock: 2, price: 250_000 })
  expect(statesOf(await read(phone, false))).toEqual(['AVAILABLE'])
  const changed = await read(phone)
  expect(statesOf(changed)).toEqual(['INSUFFICIENT_STOCK'])
  expect(changed.checkoutDetails.hasInsufficientStockItems).toBe(true)
  expect(itemsOf(changed)[0].offer).toEqual({ priceAmount: 250_000, earlierPriceAmount: price })
  await expect(update(phone, { itemId: '700201', quantity: 4 })).rejects.toThrow('Only 2 are left')

  await meanwhile({ isDelivered: false })
  expect(statesOf(await read(phone))).toEqual(['DELIVERY_UNAVAILABLE'])
  await meanwhile({ stock: 0 })
  expect(statesOf(await read(phone))).toEqual(['UNAVAILABLE'])
})

test('only what is chosen and can be bought costs something, with its shipping', async () => {
  const { phone } = await clientLike('lucia')
  await add(phone, '700201')
  await add(phone, '700801')
  const both = await read(phone)
  const one = await update(phone, { itemId: '700201', isSelected: false })
  expect(itemsOf(one).map(({ isSelected }: Json) => isSelected)).toEqual([false, true])
  expect(one.totals.totalAmount).toBeLessThan(both.totals.totalAmount)
  expect((await read(phone)).totals).toEqual(one.totals)

  const [{ id: packageId }] = one.packages.slice(-1)
  const choice = { selectedShippingOptions: [{ packageId, optionId: 'rapido' }] }
  const { totals } = await ask(phone, 'updateShippingOptionsV2', 'UpdateShippingOptionsInputV2', choice)
  expect(totals.totalAmount - one.totals.totalAmount).toBe(totals.shippingAmount - one.totals.shippingAmount)
  expect(totals.shippingAmount).toBe(24_900)
})

test('a guest’s things move to whoever logs in, once', async () => {
  const guest = sandbox.phone()
  await add(guest, '700101', 3)
  const { phone } = await clientLike('lucia')
  await add(phone, '700101', 2)
  const headers = { 'x-kuvo-device-id': guest.headers['x-kuvo-device-id'] }
  const take = () => ask(phone, 'createCartFromGuestV2', 'CreateCartFromGuestV2Input', {}, cartFields, headers)
  // No more than there are.
  expect((await take()).checkoutDetails.countItems).toBe(4)
  expect((await take()).checkoutDetails.countItems).toBe(4)
  expect((await read(guest)).checkoutDetails.countItems).toBe(0)

  await add(guest, '700801')
  const phones = {
    sourceDeviceId: guest.headers['x-kuvo-device-id'],
    targetDeviceId: phone.headers['x-kuvo-device-id'],
  }
  const clone = (asker: Phone) => ask(asker, 'cloneGuestCartV2', 'CloneGuestCartV2Input', phones)
  await expect(clone(sandbox.phone())).rejects.toThrow('Neither phone is this one')
  expect((await clone(phone)).checkoutDetails.countItems).toBe(5)
  expect((await clone(phone)).checkoutDetails.countItems).toBe(5)
})

test('an unchanged cart is one purchase, and nobody buys nothing', async () => {
  const { phone } = await clientLike('carlos')
  const { data } = await phone.query('mutation L { vtexLogin { authOmsToken } }')
  const buy = async (headers: object = { 'x-oms-kuvo-token': data.vtexLogin.authOmsToken }) =>
    (await ask(phone, 'checkoutCartV2', 'CheckoutCartInputV2', {}, 'cart { originationUrl }', headers)).originationUrl
  await expect(buy({})).rejects.toThrow('must hold the token')
  const first = await buy()
  expect(first).toMatch(/\/applications\/[\w-]+\?journey=quick_pay$/)
  expect(await buy()).toBe(first)
  await update(phone, { itemId: '700801', quantity: 1 })
  expect(await buy()).not.toBe(first)
  await update(phone, ...itemsOf(await read(phone)).map(({ itemId }: Json) => ({ itemId, isSelected: false })))
  await expect(buy()).rejects.toThrow('Nothing that is chosen can be bought')
})

test('what was bought leaves the cart once, and what was added since stays', async () => {
  const { phone } = await clientLike('ana')
  const { data } = await phone.query('mutation L { vtexLogin { authOmsToken } }')
  const headers = { 'x-oms-kuvo-token': data.vtexLogin.authOmsToken }
  const buy = () => ask(phone, 'checkoutCartV2', 'CheckoutCartInputV2', {}, 'cart { originationUrl }', headers)
  const { originationUrl } = await buy()
  await add(phone, '701201')
  for (const end of ['declined', 'approved', 'approved']) await fetch(`${originationUrl}/${end}`)
  expect(itemsOf(await read(phone))).toMatchObject([{ itemId: '701201', quantity: 1 }])
  expect((await buy()).originationUrl).not.toBe(originationUrl)
})

test('an address needs a real place, and is there once however often it is sent', async () => {
  const guest = sandbox.phone()
  const address = {
    streetType: 'Calle',
    streetIdentifier: '5',
    streetComplement1: '12',
    neighborhood: 'Centro',
    city: 'Leticia',
    state: 'Amazonas',
  }
  const key = randomUUID()
  const save = async (changes = {}, idempotencyKey = key) => {
    const { data, errors } = await guest.query(
      `mutation A($input: AddShippingAddressInput!) { addShippingAddress(addShippingAddressInput: $input) {
        addresses { isSelected formattedStreetAddress formattedStateAndCity } } }`,
      { input: { address: { ...address, ...changes } } },
      { 'x-kuvo-idempotency-key': idempotencyKey },
    )
    return errors ? [data, errors[0].message] : data.addShippingAddress.addresses
  }
  const expected = [
    { isSelected: true, formattedStreetAddress: 'Calle 5 # 12', formattedStateAndCity: 'Leticia, Amazonas' },
  ]
  expect(await save()).toEqual(expected)
  expect(await save()).toEqual(expected)
  expect(await save({ city: 'Cali' }, randomUUID())).toEqual([
    { addShippingAddress: null },
    'There is no Cali in Amazonas',
  ])
  await add(guest, '700801')
  // No road leads there.
  expect(statesOf(await read(guest))).toEqual(['DELIVERY_UNAVAILABLE'])
})
