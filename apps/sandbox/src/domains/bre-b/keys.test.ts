import { randomUUID } from 'node:crypto'
import { type Json, TestSandbox } from '../../testing/sandbox.ts'

const sandbox = new TestSandbox()
beforeAll(() => sandbox.start(), 30_000)
afterAll(() => sandbox.stop())

const KEYS = `query keys($input: DepositsGetAccountBreBKeysInput!) { getAccountBreBKeys(input: $input) {
  keysAvailableToRegister { type registrationStatus }
  keysAlreadyRegistered { registeredKey { id type value status } }
  keysNotAvailableToRegister { type }
} }`

async function saver(like: string, changes: object = {}) {
  const person = await sandbox.newPerson(like, changes)
  const phone = sandbox.phone()
  await phone.logIn(person)
  const own = await phone.query('query own { getDepositsAccount { accountDetail { accountId } } }')
  const { accountId } = own.data.getDepositsAccount.accountDetail
  const keys = async () => (await phone.query(KEYS, { input: { accountId } })).data.getAccountBreBKeys
  const change = async (name: string, input: object) => {
    const type = `Deposits${name[0]?.toUpperCase()}${name.slice(1)}Input`
    const document = `mutation change($input: ${type}!) { ${name}(input: $input) { transactionId } }`
    const variables = { input: { accountId, ...input } }
    const { errors } = await phone.query(document, variables, { 'x-kuvo-idempotency-key': randomUUID() })
    return errors?.[0].extensions.code
  }
  const pay = async (key: string) => (await sandbox.call('POST', `/keys/${key}/payments`, { amount: 5000 })).status
  const set = (settings: object) => sandbox.call('PATCH', `/people/${person.id}`, settings)
  return { person, keys, change, pay, set }
}

test('a key takes money from the end of its making until it is blocked or cancelled', async () => {
  const { person, keys, change, pay, set } = await saver('carlos', { keyChangeSeconds: 600 })
  const phoneKey = async () => (await keys()).keysAlreadyRegistered[0]?.registeredKey
  expect(await change('addBreBKey', { type: 'PHONE' })).toBeUndefined()
  expect((await keys()).keysAvailableToRegister[0]).toEqual({ type: 'PHONE', registrationStatus: 'IN_PROGRESS' })
  expect(await change('addBreBKey', { type: 'PHONE' })).toBe('KEY_TYPE_TAKEN')
  expect(await pay(person.phone)).toBe(404)
  await set({ minutesAhead: 11 })
  expect(await pay(person.phone)).toBe(201)

  const { id: keyId } = await phoneKey()
  await change('blockBreBKey', { keyId })
  expect(await pay(person.phone)).toBe(201)
  await set({ minutesAhead: 22 })
  expect((await phoneKey()).status).toBe('BLOCKED')
  expect(await pay(person.phone)).toBe(400)

  await set({ keyChange: 'fails', keyChangeSeconds: 0 })
  await change('blockBreBKey', { keyId, status: 'ACTIVE' })
  expect((await phoneKey()).status).toBe('BLOCKED')
  await set({ keyChange: 'works' })
  await change('deleteBreBKey', { keyId })
  expect(await phoneKey()).toBeUndefined()
  expect(await pay(person.phone)).toBe(404)
})

test.each([
  ['nubia', 'KEY_IN_USE', [4, 0, 0]],
  ['eliecer', 'KEY_NOT_AVAILABLE', [0, 0, 4]],
  ['maruja', 'KEY_TYPE_TAKEN', [0, 5, 0]],
])('%s can’t have another key for their phone: %s', async (like, code, counts) => {
  const { keys, change } = await saver(like)
  expect(await change('addBreBKey', { type: 'PHONE' })).toBe(code)
  expect(Object.values<Json[]>(await keys()).map(({ length }) => length)).toEqual(counts)
})
