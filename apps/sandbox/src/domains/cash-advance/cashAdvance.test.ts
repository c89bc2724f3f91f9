import { randomUUID } from 'node:crypto'
import { type Json, type Phone, TestSandbox } from '../../testing/sandbox.ts'

const sandbox = new TestSandbox()
beforeAll(() => sandbox.start(), 30_000)
afterAll(() => sandbox.stop())

const inputs = {
  createCashAdvanceApplication: 'CreateCashAdvanceApplicationInput',
  submitCashAdvanceDeviceContext: 'RegisterCashAdvanceDeviceContextInput',
  submitCashAdvanceAmount: 'SubmitCashAdvanceAmountInput',
  confirmCashAdvance: 'ConfirmCashAdvanceInput',
}

/** Answers with the application's id, or with the code of the refusal. */
async function send(phone: Phone, name: keyof typeof inputs, input: object): Promise<string> {
  const query = `mutation X($input: ${inputs[name]}!) { it: ${name}(input: $input) { applicationId } }`
  const { data, errors } = await phone.query(query, { input }, { 'x-kuvo-idempotency-key': randomUUID() })
  return errors ? errors[0].extensions.code : data.it.applicationId
}

async function stepsOf(phone: Phone, processId: string): Promise<Json[]> {
  const query =
    'query getServerMessages($input: GetServerMessagesInput!) { it: getServerMessages(input: $input) { payload } }'
  const { data } = await phone.query(query, { input: { processId } })
  return data.it.map(({ payload }: Json) => payload)
}
const last = async (phone: Phone, id: string) => (await stepsOf(phone, id)).at(-1)

/** Of three months, as it was offered last. */
const instalmentOf = async (phone: Phone, id: string) =>
  (await last(phone, id)).payload.loanProposals?.[2].installmentAmount ?? 0

async function creditOf(phone: Phone) {
  const query = `query X { getClient {
    kuvoCupo { remainingBalance } loans { id approvedAmount } cashAdvanceEligibility { status rejectionReason limits { maxAmount } }
  } }`
  const { kuvoCupo, loans, cashAdvanceEligibility } = (await phone.query(query)).data.getClient
  return { left: kuvoCupo.remainingBalance, loans: loans.length, ...cashAdvanceEligibility }
}

async function apply(changes: object = {}) {
  const phone = sandbox.phone()
  const person = await sandbox.newPerson('carlos', { cashAdvancePayoutSeconds: 0, ...changes })
  await phone.logIn(person)
  const before = await creditOf(phone)
  const id = await send(phone, 'createCashAdvanceApplication', { clientId: person.id })
  const tellDevice = () =>
    send(phone, 'submitCashAdvanceDeviceContext', {
      applicationId: id,
      deviceId: phone.headers['x-kuvo-device-id'],
      osName: 'android',
    })
  return { phone, person, id, before, tellDevice }
}

const account = { bankCode: 'nu', accountNumber: '0012345', accountType: 'savings' }

async function until(check: () => Promise<boolean>) {
  while (!(await check())) await new Promise((done) => setTimeout(done, 20))
}

test('a paused credit line has no advance to offer', async () => {
  const phone = sandbox.phone()
  await phone.logIn(await sandbox.newPerson('carlos', { creditLineState: 'FROZEN' }))
  expect((await creditOf(phone)).rejectionReason).toBe('NOT_ELIGIBLE')
})

test('an application becomes one loan, however often and with whichever account it is confirmed', async () => {
  const { phone, person, id, before, tellDevice } = await apply()
  expect(await send(phone, 'createCashAdvanceApplication', { clientId: person.id })).toBe('NOT_ELIGIBLE')
  expect(await stepsOf((await apply()).phone, id)).toEqual([])
  await tellDevice()
  const choose = (amount: number) => send(phone, 'submitCashAdvanceAmount', { applicationId: id, amount })
  const confirm = async (depositAccount: object, amount = 200_000) => {
    const installmentAmount = await instalmentOf(phone, id)
    return send(phone, 'confirmCashAdvance', { applicationId: id, amount, term: 3, installmentAmount, depositAccount })
  }
  expect(await confirm(account)).toBe('CONFLICT')
  expect(await choose(9_000_000)).toBe('BAD_USER_INPUT')
  await choose(400_000)
  await choose(200_000)
  expect(await confirm(account, 400_000)).toBe('CONFLICT')
  expect(await creditOf(phone)).toMatchObject({ left: before.left, loans: before.loans, rejectionReason: 'PROCESSING' })

  await Promise.all([confirm(account), confirm(account), confirm({ ...account, bankCode: 'davivienda' })])
  await until(async () => (await last(phone, id)).metadata.status === 'APPROVED')
  expect(await creditOf(phone)).toEqual({
    left: before.left - 200_000,
    loans: before.loans + 1,
    status: 'REJECTED',
    rejectionReason: 'ACTIVE_LOAN',
    limits: { maxAmount: 200_000 },
  })
  expect((await last(phone, id)).payload.depositAccount).toEqual({ accountBank: 'Nu', accountNumber: '0012345' })
})

test('what the bank sends back is owed by nobody', async () => {
  const { phone, id, before, tellDevice } = await apply({ cashAdvancePayout: 'refused' })
  await tellDevice()
  await send(phone, 'submitCashAdvanceAmount', { applicationId: id, amount: 200_000 })
  const installmentAmount = await instalmentOf(phone, id)
  const loan = { amount: 200_000, term: 3, installmentAmount }
  expect(await send(phone, 'confirmCashAdvance', { applicationId: id, ...loan, depositAccount: account })).toBe(id)
  await until(async () => (await last(phone, id)).metadata.status === 'REJECTED')
  expect(await creditOf(phone)).toMatchObject({ left: before.left, loans: before.loans, rejectionReason: 'ERROR' })
})

test('a phone is checked by its code: wrong, too old, right, and never after too many', async () => {
  const { phone, person, id, tellDevice } = await apply({ purchaseCheck: 'phone' })
  await sandbox.call('PATCH', `/people/${person.id}`, { codeSeconds: -1 })
  await tellDevice()
  const { applicationId: verificationId, obfuscatedPhoneNumber } = (await last(phone, id)).payload
  expect(obfuscatedPhoneNumber).toBe(`******${person.phone.slice(-4)}`)
  const ask = async (name: string, type: string, input: object, field: string) =>
    (await phone.query(`mutation X($it: ${type}!) { it: ${name}(${type}: $it) { ${field} } }`, { it: input })).data.it
  const check = async (otp: string) => {
    const { status } = await ask(
      'validateCellphoneValidationOtp',
      'ValidateCellphoneOtpInput',
      { verificationId, otp },
      'status',
    )
    const { metadata } = await last(phone, verificationId)
    return [status, metadata.statusReason]
  }
  const codeOf = async () => (await sandbox.lastMessage(person.phone)).code
  const sendAgain = () =>
    ask(
      'resendCellphoneValidationOtp',
      'ResendCellphoneOtpInput',
      { referenceId: verificationId, validationProcessId: verificationId },
      'validationProcessId',
    )
  expect(await check(await codeOf())).toEqual(['REJECTED', 'CODE_EXPIRED'])
  await sandbox.call('PATCH', `/people/${person.id}`, { codeSeconds: 60 })
  await sendAgain()
  expect(await check('x')).toEqual(['REJECTED', 'WRONG_OTP'])
  expect((await check(await codeOf()))[0]).toBe('SUCCESS')
  expect((await last(phone, id)).metadata.stepName).toBe('CASH_ADVANCE_AMOUNT_LOAN_SELECTION')

  const other = await apply({ purchaseCheck: 'phone' })
  await other.tellDevice()
  const { applicationId } = (await last(other.phone, other.id)).payload
  expect(await stepsOf(phone, applicationId)).toEqual([])
})
