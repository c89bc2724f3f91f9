import { randomUUID } from 'node:crypto'
import { type Json, type Phone, TestSandbox } from '../../testing/sandbox.ts'

const sandbox = new TestSandbox()
beforeAll(() => sandbox.start(), 30_000)
afterAll(() => sandbox.stop())

const SEND = `mutation send($input: DepositsCreateInternalTransferInput!) {
  createInternalTransfer(createInternalTransferInput: $input) { transactionId }
}`
const SEND_TO_KEY = `mutation sendToKey($input: DepositsCreateBreBTransferInput!) {
  createBreBTransfer(input: $input) { transactionId }
}`
const SEND_TO_BANK = `mutation sendToBank($input: DepositsCreateAchTransferInput!) {
  createAchTransfer(createAchTransferInput: $input) { id }
}`
const DETAILS = `query details($input: GetTransactionIdInput!) {
  getTransactionDetail(input: $input) { summary { status transactionId } }
  getTransactionDetailV2(input: $input) { status destinationAccount { client { name { fullName } } } }
}`
const OWN = `query own { getDepositsAccount { accountDetail {
  accountId accountNumber balance { available { raw } total { raw } }
} } }`

async function saver(like: string, changes: object = {}) {
  const person = await sandbox.newPerson(like, { transferSeconds: 0, ...changes })
  const phone = sandbox.phone()
  await phone.logIn(person)
  const own = async () => (await phone.query(OWN)).data.getDepositsAccount.accountDetail
  const { accountId, accountNumber } = await own()
  const left = async () => {
    const { available, total } = (await own()).balance
    return [available.raw, total.raw]
  }
  return { person, phone, accountId, accountNumber, left }
}

const send = (phone: Phone, document: string, input: object, key = randomUUID()) =>
  phone.query(document, { input }, { 'x-kuvo-idempotency-key': key })

const detail = (phone: Phone, accountId: string, transactionId: string) =>
  phone.query(DETAILS, { input: { accountId, transactionId } })

test('a transfer whose answer was lost is found by its key, and stands in both ledgers once', async () => {
  const [carlos, abril] = await Promise.all([saver('carlos'), saver('abril')])
  const key = randomUUID()
  const input = { accountId: carlos.accountId, destinationAccountNumber: abril.accountNumber, amount: 50_000 }
  const [before = 0] = await carlos.left()
  await sandbox.call('POST', `/people/${carlos.person.id}/faults`, { operation: 'send', kind: 'lost' })
  await expect(send(carlos.phone, SEND, input, key)).rejects.toThrow()

  const { data } = await detail(carlos.phone, carlos.accountId, key)
  expect(data.getTransactionDetail.summary.status).toBe('SUCCEED')
  expect(data.getTransactionDetailV2).toMatchObject({
    status: 'SUCCEED',
    destinationAccount: { client: { name: { fullName: expect.stringContaining('Abril') } } },
  })
  const again = await send(carlos.phone, SEND, input, key)
  expect(again.data.createInternalTransfer.transactionId).toBe(data.getTransactionDetail.summary.transactionId)
  expect(await carlos.left()).toEqual([before - 50_200, before - 50_200])
  expect(await abril.left()).toEqual([50_000, 50_000])
  // Nobody else's key says anything, nor does one that never arrived.
  for (const [who, id] of [
    [abril, key],
    [carlos, randomUUID()],
  ] as const)
    expect((await detail(who.phone, who.accountId, id)).errors?.[0].extensions.code).toBe('NOT_FOUND')
})

test.each([
  ['stays on its way', { transferStatus: 'PENDING' }, 'PENDING', [-10_040, 0], 0],
  ['is refused on its way', { transferStatus: 'REJECTED' }, 'REJECTED', [0, 0], 0],
  ['leaves a frozen account', { savingsStatus: 'FROZEN' }, 'REJECTED', [0, 0], 0],
])('money that %s', async (_, changes, status, difference, arrived) => {
  const [carlos, sofia] = await Promise.all([saver('carlos', changes), saver('sofia')])
  const [before, theirs] = [await carlos.left(), await sofia.left()]
  const input = { accountId: carlos.accountId, keyValue: sofia.person.phone, amount: 10_000 }
  const { transactionId } = (await send(carlos.phone, SEND_TO_KEY, input)).data.createBreBTransfer
  const { data } = await detail(carlos.phone, carlos.accountId, transactionId)
  expect(data.getTransactionDetail.summary.status).toBe(status)
  expect((await carlos.left()).map((now: number, index: number) => now - before[index])).toEqual(difference)
  expect((await sofia.left())[0] - theirs[0]).toBe(arrived)
})

test('a closed account takes nothing, and the money comes back; a blocked key is no recipient', async () => {
  const [carlos, closed, ruben] = await Promise.all([saver('carlos'), saver('abril'), saver('ruben')])
  await sandbox.call('PATCH', `/people/${closed.person.id}`, { savingsStatus: 'CLOSED' })
  const before = await carlos.left()
  const order = { accountId: carlos.accountId, amount: 10_000 }
  const key = randomUUID()
  await send(carlos.phone, SEND, { ...order, destinationAccountNumber: closed.accountNumber }, key)
  expect((await detail(carlos.phone, carlos.accountId, key)).data.getTransactionDetailV2.status).toBe('REJECTED')
  const { errors } = await send(carlos.phone, SEND_TO_KEY, { ...order, keyValue: ruben.person.phone })
  expect(errors?.map(({ extensions }: Json) => extensions.code)).toEqual(['KEY_BLOCKED'])
  expect(await carlos.left()).toEqual(before)
})

test('another bank takes money by its code alone', async () => {
  const { phone, accountId, left } = await saver('carlos')
  const [before = 0] = await left()
  const account = { number: '1234567890', type: 'SAVINGS', holderName: 'Eva', documentType: 'CC', documentNumber: '1' }
  const to = (bankCode: string) => ({ accountId, amount: 10_000, destinationAccount: { ...account, bankCode } })
  expect((await send(phone, SEND_TO_BANK, to('0000'))).errors).toHaveLength(1)
  expect((await send(phone, SEND_TO_BANK, to('1902'))).data.createAchTransfer.id).toBeTruthy()
  expect((await left())[0]).toBe(before - 10_040)
})
