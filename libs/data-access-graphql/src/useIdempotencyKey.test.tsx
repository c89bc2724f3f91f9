import { AppStorage, AppStorageProvider } from '@kuvo/data-access-storage'
import { renderHook } from '@testing-library/react-native'
import { type EarlierRequestOpenError, forgetOpenIntentions, GraphQLException, useIdempotencyKey } from '.'

type Payment = { amount: number; to: string }
type Options = Parameters<typeof useIdempotencyKey<Payment, number>>[1]
const payment: Payment = { amount: 50_000, to: 'luis' }
const another: Payment = { ...payment, amount: 80_000 }

const answered = async () => 'reference'
const lost = async () => {
  throw new TypeError('Network request failed')
}
const refused = async () => {
  throw new GraphQLException('Error paying', { result: { errors: [{ message: 'limit', extensions: { code: '7' } }] } })
}

async function visit(options?: Options) {
  const { result } = await renderHook(() =>
    useIdempotencyKey<Payment, number>('payment', { remember: ({ amount }) => amount, ...options }),
  )
  const { send, settle } = result.current
  const pay = async (input: Payment, ask: () => Promise<unknown> = answered) => {
    let key = ''
    const outcome = await send(input, (given) => {
      key = given
      return ask()
    }).catch((error) => error)
    return { key, outcome }
  }
  return { pay, settle }
}

beforeEach(() => AppStorage.setProvider(AppStorageProvider.ASYNC_STORAGE))
afterEach(forgetOpenIntentions)

test('a lost answer is asked for with the same key, also on the next visit, until it is known', async () => {
  const first = await (await visit()).pay(payment, lost)
  const { pay } = await visit()
  expect(first.key).toMatch(/^[\da-f-]{36}$/)
  expect((await pay({ ...payment }, lost)).key).toBe(first.key)
  expect((await pay(payment)).key).toBe(first.key)
  expect((await pay(payment)).key).not.toBe(first.key)
})

test('a refusal is a known end: the next try is a new one', async () => {
  const { pay } = await visit()
  const first = await pay(payment, refused)
  expect((await pay(another, refused)).key).not.toBe('')
  expect((await pay(payment)).key).not.toBe(first.key)
})

test('while an outcome is unknown, nothing else is sent', async () => {
  const { pay, settle } = await visit()
  const first = await pay(payment, lost)
  const { key, outcome } = await pay(another)
  const error = outcome as EarlierRequestOpenError
  expect([key, error.name, error.earlier]).toEqual(['', 'EarlierRequestOpenError', payment.amount])
  await settle()
  expect((await pay(payment, lost)).key).toBe(first.key)
  await settle(error)
  expect((await pay(another)).outcome).toBe('reference')
})

test('what ends later keeps its key after the answer, until it is settled or changed', async () => {
  const { pay, settle } = await visit({ endsLater: true })
  const { key } = await pay(payment)
  expect((await pay(payment)).key).toBe(key)
  await settle()
  const second = await pay(payment)
  expect(second.key).not.toBe(key)
  expect((await pay(another)).key).not.toBe(second.key)
})

test('the key outlives the run, but no longer than a day; whom it was for isn’t stored', async () => {
  const { pay } = await visit()
  const { key } = await pay(payment, lost)
  const stored = await AppStorage.getMany([...(await AppStorage.getAllKeys())])
  expect(JSON.stringify(stored)).not.toContain(payment.to)
  await jest.isolateModulesAsync(async () => {
    const { AppStorage } = require('@kuvo/data-access-storage') as typeof import('@kuvo/data-access-storage')
    const { getOpenIntentions } = require('./openIntentions') as typeof import('./openIntentions')
    AppStorage.setProvider(AppStorageProvider.ASYNC_STORAGE)
    await AppStorage.setMany(stored as Record<string, string>)
    expect(await getOpenIntentions()).toMatchObject({ payment: { key, earlier: payment.amount } })
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 25 * 60 * 60 * 1000)
    expect(await getOpenIntentions()).toEqual({})
  })
})

test('a logout leaves nothing for the next person, and sends nothing in their name', async () => {
  const { pay } = await visit()
  const { key } = await pay(payment, lost)
  const sending = pay(payment)
  await forgetOpenIntentions()
  expect((await sending).key).toBe('')
  expect(await AppStorage.getAllKeys()).toEqual([])
  expect((await pay(payment, lost)).key).not.toBe(key)
})
