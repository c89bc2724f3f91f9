import { randomUUID } from 'node:crypto'
import { PNG } from 'pngjs'
import { TestSandbox } from '../../testing/sandbox.ts'

const sandbox = new TestSandbox()
beforeAll(() => sandbox.start(), 30_000)
afterAll(() => sandbox.stop())

const BEGIN = `mutation begin($input: InitiatePseDepositInput!) {
  initiateDeposit(input: $input) { transactionId status pseRedirectUrl }
}`
const STATUS = `query status($input: GetTransactionIdPSEInput!) {
  getTransactionPSEDetail(input: $input) { summary { status } }
}`
const OWN = `query own { getDepositsAccount { accountDetail { accountId status balance { available { raw } } } } }`
const CODE = `mutation code($input: DepositsCreateBreBQrInput!) {
  createBreBQr(input: $input) { emvContent qrCodeImageContent }
}`
const READ = `query read($input: DepositsDecodeBreBQrInput!) {
  getDecodedBreBQr(input: $input) { creditor { key { value } } payment { transactionAmount } }
}`

async function saver(like: string, changes: object = {}) {
  const person = await sandbox.newPerson(like, { transferSeconds: 0, ...changes })
  const phone = sandbox.phone()
  await phone.logIn(person)
  const own = async () => (await phone.query(OWN)).data.getDepositsAccount.accountDetail
  const { accountId } = await own()
  const mutate = (document: string, input: object) =>
    phone.query(document, { input: { accountId, ...input } }, { 'x-kuvo-idempotency-key': randomUUID() })
  return { person, phone, own, mutate, accountId }
}

const order = {
  amount: 50_000,
  bankCode: '1101',
  email: 'abril@correo.test',
  userType: 'PERSON',
  identificationType: 'COLOMBIA_CC',
  identificationNumber: '1000000099',
  redirectUrl: 'https://kuvo.example/vuelve',
}

const answer = (page: string, action: string) =>
  fetch(page, { method: 'POST', body: new URLSearchParams({ action }), redirect: 'manual' })

test('what a bank has approved comes in once, and wakes an account that slept', async () => {
  const { phone, own, mutate } = await saver('abril', { savingsStatus: 'INACTIVE' })
  const { transactionId, pseRedirectUrl } = (await mutate(BEGIN, order)).data.initiateDeposit
  const status = async () =>
    (await phone.query(STATUS, { input: { transactionId } })).data.getTransactionPSEDetail.summary.status
  await answer(pseRedirectUrl, 'close')
  expect([await status(), await own()]).toMatchObject([
    'PENDING',
    { status: 'INACTIVE', balance: { available: { raw: 0 } } },
  ])

  expect((await answer(pseRedirectUrl, 'pay')).headers.get('location')).toBe(order.redirectUrl)
  for (const action of ['pay', 'refuse']) await answer(pseRedirectUrl, action)
  expect([await status(), await own()]).toMatchObject([
    'SUCCEED',
    { status: 'ACTIVE', balance: { available: { raw: 50_000 } } },
  ])
})

test.each([
  ['is refused at the bank', 'refuse', {}, 'REJECTED'],
  ['takes until tomorrow', 'pay', { transferStatus: 'PENDING' }, 'PENDING'],
  ['fails on its way', 'pay', { transferStatus: 'FAILED' }, 'FAILED'],
  ['finds the account closed', 'pay', { savingsStatus: 'CLOSED' }, 'REFUNDED'],
])('money that %s isn’t there', async (_, action, changes, status) => {
  const { person, phone, own, mutate } = await saver('abril')
  const { transactionId, pseRedirectUrl } = (await mutate(BEGIN, order)).data.initiateDeposit
  await sandbox.call('PATCH', `/people/${person.id}`, changes)
  await answer(pseRedirectUrl, action)
  const { data } = await phone.query(STATUS, { input: { transactionId } })
  expect(data.getTransactionPSEDetail.summary.status).toBe(status)
  expect((await own()).balance.available.raw).toBe(0)
})

test('more than PSE moves at once has no page to pay on, and a closed account takes nothing', async () => {
  const { person, mutate } = await saver('abril')
  const refused = (await mutate(BEGIN, { ...order, amount: 50_000_001 })).data.initiateDeposit
  expect(refused).toMatchObject({ status: 'FAIL_EXCEEDLIMIT', pseRedirectUrl: null })
  await sandbox.call('PATCH', `/people/${person.id}`, { savingsStatus: 'CLOSED' })
  expect((await mutate(BEGIN, order)).errors?.[0].extensions.code).toBe('ACCOUNT_CLOSED')
})

test.each([undefined, 50_000])('a code for %s pesos says so to whoever scans it', async (amount) => {
  const [sofia, ruben] = await Promise.all([saver('sofia'), saver('ruben')])
  const { emvContent, qrCodeImageContent } = (await sofia.mutate(CODE, { amount })).data.createBreBQr
  const picture = PNG.sync.read(Buffer.from(qrCodeImageContent, 'base64'))
  expect(picture.width).toBeGreaterThan(200)
  const input = { accountId: ruben.accountId, qrCode: { content: emvContent } }
  expect((await ruben.phone.query(READ, { input })).data.getDecodedBreBQr).toEqual({
    creditor: { key: { value: sofia.person.phone } },
    payment: { transactionAmount: amount ?? null },
  })
  expect((await ruben.mutate(CODE, { amount })).errors?.[0].extensions.code).toBe('KEY_REQUIRED')
})
