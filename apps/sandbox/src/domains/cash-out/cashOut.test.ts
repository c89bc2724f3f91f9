/*
 * Tests sending money, saving favourites and answering sellers' payments against one running
 * sandbox. Each test gets its own new person from saver, logs in on a phone and talks GraphQL; the
 * last one also prepares money and a payment over the sandbox's own HTTP routes. What a payment
 * cost is measured from the account balance before and after, not from what the mutation answers.
 */
import { randomUUID } from 'node:crypto'
import { type Json, type Phone, TestSandbox } from '../../testing/sandbox.ts'

const sandbox = new TestSandbox()
beforeAll(() => sandbox.start(), 30_000)
afterAll(() => sandbox.stop())

const OWN = `query own { getDepositsAccount { accountDetail { accountId balance { available { raw } } } } }`
const SIMULATE = `query simulate($input: DepositsCreateWithdrawalSimulationInput!) {
  createWithdrawalSimulation(createWithdrawalSimulationInput: $input) { gmf { amount exemptedAmount } isAllowed message }
}`
const SEND = `mutation send($input: DepositsCreateBreBTransferInput!) { createBreBTransfer(input: $input) { transactionId } }`
const DETAIL = `query detail($input: GetTransactionIdInput!) {
  getTransactionDetail(input: $input) { summary { status canMarkAsFavorite isAccountFavorite } }
}`
const SAVE = `mutation save($input: AddDepositsFavoriteInput!) { addDepositsFavorite(input: $input) { success } }`
/**
 * Notifications of other kinds match no fragment and come back without these fields, so the test
 * has to pick out those with a sellerName.
 */
const PAYMENTS = `query waiting { getPendingNotifications { ... on PseConfirmationNotification { id sellerName } } }`
const PAYMENT = `query payment($input: GetTransactionIdPSEInput!) {
  getTransactionPSEDetail(input: $input) { summary { status } }
}`
const ANSWER = `mutation answer($input: AuthorizePseTransactionInput!) { authorizePseTransaction(input: $input) { success } }`

/**
 * Transfers settle after 0 seconds unless the changes say otherwise, so tests needn't wait. The
 * balance is queried again on every call of left.
 */
async function saver(like: string, changes: object = {}) {
  const phone = sandbox.phone()
  const person = await sandbox.newPerson(like, { transferSeconds: 0, ...changes })
  await phone.logIn(person)
  const own = async () => (await phone.query(OWN)).data.getDepositsAccount.accountDetail
  const { accountId } = await own()
  return { person, phone, accountId, left: async () => (await own()).balance.available.raw }
}

/**
 * A new key for each send, so that a second transfer of the same amount isn't taken for a repeat
 * of the first.
 */
const withKey = () => ({ 'x-kuvo-idempotency-key': randomUUID() })
const codeOf = ({ errors }: Json) => errors?.[0]?.extensions.code

test('what a simulation says is what leaves the account', async () => {
  // The first 50000 fits within the 60000 free of tax. Of the second only 10000 does, and the
  // other 40000 is taxed at 4 per 1000, which makes 160.
  const { phone, accountId, left } = await saver('carlos', { taxFreeAmount: 60_000 })
  const simulate = async (amount: number) =>
    (await phone.query(SIMULATE, { input: { accountId, amount } })).data.createWithdrawalSimulation
  // Read once, before both transfers, so the totals add up: 50000 after the first, then 50000 +
  // 50000 + 160 = 100160.
  const before = await left()
  for (const [gmf, total] of [
    [{ amount: '0', exemptedAmount: '50000' }, 50_000],
    [{ amount: '160', exemptedAmount: '10000' }, 100_160],
  ] as const) {
    // The simulation has to come before the send, which uses up part of the tax-free amount.
    expect(await simulate(50_000)).toEqual({ gmf: [gmf], isAllowed: true, message: null })
    await phone.query(SEND, { input: { accountId, amount: 50_000, keyValue: '@camitorres' } }, withKey())
    expect(before - (await left())).toBe(total)
  }
  for (const amount of [5_000_000, 20_000_000]) {
    expect(await simulate(amount)).toMatchObject({ isAllowed: false, message: expect.any(String) })
  }
})

test('somebody is saved once, and known from then on', async () => {
  const { phone, accountId } = await saver('abril')
  const { data } = await phone.query(SEND, { input: { accountId, amount: 1, keyValue: '@camitorres' } }, withKey())
  const input = { accountId, transactionId: data.createBreBTransfer.transactionId }
  const summary = async () => (await phone.query(DETAIL, { input })).data.getTransactionDetail.summary
  expect(await summary()).toMatchObject({ canMarkAsFavorite: true, isAccountFavorite: false })
  const favorite = { nickname: 'Cami', accounts: { method: 'BRE_B', number: '@camitorres' } }
  expect((await phone.query(SAVE, { input: favorite })).data.addDepositsFavorite.success).toBe(true)
  expect((await summary()).isAccountFavorite).toBe(true)
  expect(codeOf(await phone.query(SAVE, { input: favorite }))).toBe('BAD_USER_INPUT')
})

const answer = (phone: Phone, transactionId: string, action: string) =>
  phone.query(ANSWER, { input: { transactionId, action } })

// Authorizing costs the price and the tax of 4 per 1000: 199900 + 799.60 = 200699.60. The fraction
// is why the balance is compared with toBeCloseTo.
test.each([
  ['AUTHORIZE', 'SUCCEED', 199_900 * 1.004],
  ['CANCEL', 'REJECTED', 0],
])('a seller’s payment is answered once: %s', async (action, status, total) => {
  const { phone, accountId, left } = await saver('sofia')
  const before = await left()
  const [{ id }] = (await phone.query(PAYMENTS)).data.getPendingNotifications.filter(
    ({ sellerName }: Json) => sellerName,
  )
  expect((await answer(phone, id, action)).data.authorizePseTransaction.success).toBe(true)
  // The second answer is refused whatever the first one was, so a cancelled payment can't be
  // authorized afterwards.
  expect(codeOf(await answer(phone, id, 'AUTHORIZE'))).toBe('ALREADY_ANSWERED')
  // The movement is looked up by the payment's own id, and it is there after a cancellation too.
  const { data } = await phone.query(DETAIL, { input: { accountId, transactionId: id } })
  expect(data.getTransactionDetail.summary.status).toBe(status)
  expect(before - (await left())).toBeCloseTo(total)
})

test('a seller’s payment that has run out is over, and takes no money any more', async () => {
  const { person, phone, left } = await saver('abril')
  // Gives the account more than the 58900 asked for, so that a lack of money can't be the reason
  // for the refusal.
  const money = { type: 'PSE_DEPOSIT_IN', amount: 100_000, title: 'Recarga' }
  await sandbox.call('POST', `/people/${person.id}/movements`, money)
  // With 0 minutes the time is over as soon as the payment exists.
  const asked = { seller: 'Agua Clara', amount: 58_900, minutes: 0 }
  const { transactionId } = (await sandbox.call('POST', `/people/${person.id}/approvals`, asked)).body
  expect(codeOf(await answer(phone, transactionId, 'AUTHORIZE'))).toBe('PAYMENT_EXPIRED')
  const { data } = await phone.query(PAYMENT, { input: { transactionId } })
  expect(data.getTransactionPSEDetail.summary.status).toBe('REJECTED')
  expect(await left()).toBe(100_000)
})
