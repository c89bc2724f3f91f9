import { type Json, TestSandbox } from '../../testing/sandbox.ts'
import { Verifier } from '../../testing/Verifier.ts'

const sandbox = new TestSandbox()
beforeAll(() => sandbox.start(), 30_000)
afterAll(() => sandbox.stop())

const STATUS = `mutation status($input: UpdateAccountStatusInput!) {
  updateAccountStatus(updateAccountStatusInput: $input) { accepted message }
}`
const LIMITS = `mutation limits($input: CreateTransactionSettingsLimitsRequestInput!) {
  createTransactionSettingsLimitsRequest(input: $input) { requestId }
}`
const REQUEST = `query request($accountId: ID!, $requestId: ID!) {
  getTransactionSettingsLimitsRequest(accountId: $accountId, requestId: $requestId) { status }
}`
const EXEMPTION = `mutation exemption($input: UpdateAccountGmfExemptionInput!) {
  updateAccountGmfExemption(input: $input) { state isCurrentlyGmfExempt }
}`
const CERTIFICATE = `mutation certificate($input: SendOnDemandDepositsDocumentInput!) {
  sendOnDemandDepositsDocumentByEmail(input: $input) { success }
}`
const STATEMENT = `mutation statement($input: SendDepositsDocumentByEmailInput!) {
  sendDepositsDocumentByEmail(input: $input) { success }
}`
const DOCUMENTS = `query documents($input: GetGeneratedDepositsDocumentsInput!) {
  getGeneratedDepositsDocuments(input: $input) { documentsByYear { documents { id status } } }
}`

async function saver(like: string, changes: object = {}) {
  const person = await sandbox.newPerson(like, { savingsChangeSeconds: 0, identityReviewSeconds: 0, ...changes })
  const phone = sandbox.phone()
  await phone.logIn(person)
  const { data } = await phone.query('query own { getDepositsAccount { accountDetail { accountId } } }')
  const { accountId } = data.getDepositsAccount.accountDetail
  const ask = async (document: string, input: object) => {
    const { data: answer, errors } = await phone.query(document, { input: { accountId, ...input } })
    return errors ? errors[0].extensions.code : Object.values(answer)[0]
  }
  const move = async (type: string, amount: number) =>
    (await sandbox.call('POST', `/people/${person.id}/movements`, { type, amount, title: 'Camila' })).body
  async function prove(origin: string) {
    const verifier = new Verifier(phone, 'CF')
    await verifier.start(person, { type: 'SOFT', origin })
    await verifier.send('SELFIE')
    expect(await verifier.decision()).toBe('APPROVED_APPLICATION')
  }
  return { person, phone, accountId, ask, move, prove }
}

test('a frozen account lets nothing out but everything in, until its owner has proved who they are', async () => {
  const { ask, move, prove } = await saver('carlos')
  expect(await ask(STATUS, { status: 'FROZEN' })).toMatchObject({ accepted: true })
  expect((await move('BRE_B_PAYMENT_OUT', 10_000)).status).toBe('REJECTED')
  expect((await move('BRE_B_PAYMENT_IN', 10_000)).status).toBe('SUCCEED')
  expect(await ask(STATUS, { status: 'ACTIVE' })).toBe('IDENTITY_NOT_VERIFIED')
  await prove('DEPOSITS_ACCOUNT_STATUS_CHANGE')
  expect(await ask(STATUS, { status: 'ACTIVE' })).toMatchObject({ accepted: true })
  expect((await move('BRE_B_PAYMENT_OUT', 10_000)).status).toBe('SUCCEED')
})

test('nobody opens what the company has blocked', async () => {
  const { ask } = await saver('carlos', { savingsStatus: 'BLOCKED' })
  expect(await ask(STATUS, { status: 'FROZEN' })).toMatchObject({ accepted: false, message: expect.any(String) })
})

test('new limits bind once they hold, and count what has left already', async () => {
  const { person, phone, accountId, ask, move, prove } = await saver('carlos')
  const limits = { transferDailyLimit: 50_000, transferGlobalLimit: 1_000_000 }
  const wanted = { ...limits, debitCardDailyLimit: 0, debitCardGlobalLimit: 1_000_000 }
  expect(await ask(LIMITS, wanted)).toBe('IDENTITY_NOT_VERIFIED')
  await prove('DEPOSITS_ACCOUNT_SETTINGS_TRANSACTIONAL_LIMITS')
  await sandbox.call('PATCH', `/people/${person.id}`, { limitsRequest: 'IN_PROGRESS' })
  const { requestId } = (await ask(LIMITS, wanted)) as Json
  const status = async () =>
    (await phone.query(REQUEST, { accountId, requestId })).data.getTransactionSettingsLimitsRequest.status
  expect(await status()).toBe('IN_PROGRESS')
  expect((await move('BRE_B_PAYMENT_OUT', 30_000)).status).toBe('SUCCEED')

  await sandbox.call('PATCH', `/people/${person.id}`, { limitsRequest: 'COMPLETED' })
  expect(await status()).toBe('COMPLETED')
  expect((await move('EXTERNAL_TRANSFER_OUT', 30_000)).status).toBe(
    'REJECTED_BY_MAX_TRANSFER_TRANSACTION_AMOUNT_DAILY_ACCUMULATED_EXCEED',
  )
  expect((await move('EXTERNAL_TRANSFER_OUT', 20_000)).status).toBe('SUCCEED')
  expect((await move('DEBIT_CARD_CASH_OUT', 100)).status).toContain('DEBIT_CARD')
})

test('an exempt account pays no tax, but only once the exemption holds', async () => {
  const { person, ask, move } = await saver('carlos', { savingsChangeSeconds: 600 })
  expect(await ask(EXEMPTION, { exempt: true })).toEqual({ state: 'PENDING_EXEMPTION', isCurrentlyGmfExempt: false })
  expect(await ask(EXEMPTION, { exempt: false })).toBe('CONFLICT')
  expect((await move('BRE_B_PAYMENT_OUT', 10_000)).tax).toBe(40)
  await sandbox.call('PATCH', `/people/${person.id}`, { savingsChangeSeconds: 0 })
  expect((await move('BRE_B_PAYMENT_OUT', 10_000)).tax).toBe(0)
})

test('finished documents go to the person’s e-mail, and to nobody without one', async () => {
  const { person, accountId, ask } = await saver('sofia')
  const { documentsByYear } = (await ask(DOCUMENTS, { documentType: 'STATEMENT' })) as Json
  const [running, last] = documentsByYear.flatMap(({ documents }: Json) => documents)
  expect([running.status, last.status]).toEqual(['PENDING', 'GENERATED'])
  expect(await ask(STATEMENT, { documentId: running.id })).toBe('NOT_FOUND')
  expect(await ask(STATEMENT, { documentId: last.id })).toEqual({ success: true })
  const { link } = await sandbox.lastMessage(person.email)
  expect(await (await fetch(link)).text()).toContain('Extracto de tu cuenta')

  const certificate = { accountId, documentType: 'ACCOUNT_CERTIFICATE', recipientName: 'Eva', includeBalance: true }
  expect(await ask(CERTIFICATE, certificate)).toEqual({ success: true })
  expect((await sandbox.lastMessage(person.email)).text).toContain('Eva')
  await sandbox.call('PATCH', `/people/${person.id}`, { email: '' })
  expect(await ask(CERTIFICATE, certificate)).toEqual({ success: false })
})
