import { type Json, type Phone, TestSandbox } from '../../testing/sandbox.ts'
import { Verifier } from '../../testing/Verifier.ts'

const sandbox = new TestSandbox()
beforeAll(() => sandbox.start(), 30_000)
afterAll(() => sandbox.stop())

class Newcomer {
  readonly phone: Phone
  readonly person: Json
  id = ''
  constructor(phone: Phone, person: Json) {
    this.phone = phone
    this.person = person
  }

  async open() {
    const { data } = await this.phone.query('mutation createDepositAccountProcess { it: createDepositAccount { id } }')
    this.id = data.it.id
    return this.id
  }

  async read(stepName?: string) {
    const query = `query getDepositAccountProcess($input: GetDepositAccountProcessInput!) {
      it: getDepositAccountProcess(getDepositAccountProcessInput: $input) { status currentScreen { current previous } }
    }`
    const { data, errors } = await this.phone.query(query, { input: { id: this.id, stepName } })
    return errors ? errors[0].extensions.code : data.it
  }

  async account() {
    const query =
      'query GetDepositsAccount { it: getDepositsAccount { accountStage accountProcess { id status } accountDetail { accountNumber } } }'
    return (await this.phone.query(query)).data.it
  }

  /** "taken", or the code of the refusal. */
  async send(stepName: string, body: object = {}) {
    const query = `mutation updateDepositAccountProcess($input: UpdateDepositAccountProcessInput!) {
      it: updateDepositAccountProcess(updateDepositAccountProcessInput: $input) { id }
    }`
    const { errors } = await this.phone.query(query, { input: { id: this.id, stepName, body } })
    return errors ? errors[0].extensions.code : 'taken'
  }

  async giveUp() {
    const query = `mutation rejectOnboarding($input: RejectOnboardingInput!) {
      it: rejectOnboarding(rejectOnboardingInput: $input) { success }
    }`
    const { errors } = await this.phone.query(query, { input: { processId: this.id } })
    return errors ? errors[0].extensions.code : 'given up'
  }

  consent(...types: string[]) {
    const query = `mutation RegisterLegalConsents($input: RegisterLegalConsentsInput!) {
      registerLegalConsents(registerLegalConsentsInput: $input) { success }
    }`
    const legalConsents = types.map((type) => ({ type, legalEntity: 'CF' }))
    return this.phone.query(query, { input: { legalConsents } }, { 'x-legal-entity': 'CF' })
  }

  async until(wanted: string) {
    for (;;) {
      const { status, currentScreen } = await this.read()
      if (wanted === (status === 'IN_PROGRESS' ? currentScreen.current : status)) return
      await new Promise((resolve) => setTimeout(resolve, 20))
    }
  }

  async identify(step: string, ...photos: string[]) {
    const verifier = new Verifier(this.phone, 'CF')
    verifier.id = (await verifier.ask('find', { referenceId: `${this.id}-${step}` })).id
    for (const photo of photos) await verifier.send(photo)
  }
}

async function newcomer(like = 'valentina', changes: object = {}) {
  const person = await sandbox.newPerson(like, { openingSeconds: 0.05, identityReviewSeconds: 0, ...changes })
  const phone = sandbox.phone()
  await phone.logIn(person)
  return new Newcomer(phone, person)
}

const address = {
  department: { label: 'Antioquia', value: '05' },
  municipality: { label: 'Medellín', value: '05001' },
  formattedAddress: 'Calle 10 # 43-12',
}

test('an account is opened step by step, each with its own answers, once', async () => {
  const vale = await newcomer()
  expect(await vale.account()).toEqual({ accountStage: 'NOT_STARTED', accountProcess: null, accountDetail: null })
  expect(await vale.open()).toBe(await vale.open())
  expect(await vale.send('PERSONAL_INFORMATION_SHARING')).toBe('BAD_USER_INPUT')
  await vale.consent('CF_DATA_TRANSFER', 'CF_PRODUCT_DATA_PROCESSING_AGREEMENT')
  expect(await vale.send('PERSONAL_INFORMATION_SHARING')).toBe('taken')
  expect(await vale.send('PERSONAL_INFORMATION_SHARING')).toBe('taken')
  expect(await vale.send('PERSONAL_INFORMATION_CONFIRMATION')).toBe('taken')
  await vale.identify('SOFT_IDENTITY_VERIFICATION', 'SELFIE')
  await vale.until('PEP_STATUS_DECLARATION')

  const pep = { pepStatusDeclaration: { isPep: false, hasPepRelative: false } }
  expect(await vale.send('PEP_STATUS_DECLARATION', pep)).toBe('taken')
  expect(await vale.read('PEP_STATUS_DECLARATION')).toMatchObject({
    currentScreen: { current: 'PEP_STATUS_DECLARATION', previous: null },
  })
  expect(await vale.read('PERSONAL_INFORMATION_SHARING')).toBe('CONFLICT')
  const foreign = (countries: object[]) => ({ foreignAccountDeclaration: { isForeignTaxPayer: false, countries } })
  expect(await vale.send('FOREIGN_ACCOUNT_DECLARATION', foreign([]))).toBe('CONFLICT')
  await vale.send('PEP_STATUS_DECLARATION', pep)
  expect(await vale.send('FOREIGN_ACCOUNT_DECLARATION', foreign([{ code: 'FR', taxId: '1' }]))).toBe('BAD_USER_INPUT')
  expect(await vale.send('FOREIGN_ACCOUNT_DECLARATION', foreign([]))).toBe('taken')

  await vale.until('ECONOMIC_PROFILE_COLLECTION')
  const money = { occupation: 'EMPLOYEE', economicActivityCode: '0010', incomes: 2e6, expenses: 1e6 }
  await vale.send('ECONOMIC_PROFILE_COLLECTION', { economicProfileCollection: money })
  const elsewhere = { ...address, googlePlaceApiId: '05002-calle-10-43-12' }
  expect(await vale.send('LOCAL_ADDRESS_COLLECTION', { localAddressCollection: elsewhere })).toBe('BAD_USER_INPUT')
  await vale.send('LOCAL_ADDRESS_COLLECTION', { localAddressCollection: address })
  await vale.until('VALIDATED')
  await vale.until('HARD_IDENTITY_VERIFICATION')
  await vale.identify('HARD_IDENTITY_VERIFICATION', 'FRONT', 'BACK', 'SELFIE')
  await vale.until('TERMS_AND_CONDITIONS_ACCEPTANCE')
  await vale.consent('CF_TERMS_AND_CONDITIONS')
  const terms = { termsAndConditionsAcceptance: { financialCompany: true, depositAccount: true } }
  await vale.send('TERMS_AND_CONDITIONS_ACCEPTANCE', terms)
  await vale.until('PHYSICAL_CARD_INFO')
  expect((await vale.account()).accountStage).toBe('CARD_PENDING')
  await vale.send('PHYSICAL_CARD_INFO', { physicalCardInfo: { cardRequestAcceptance: true } })
  await vale.send('PHYSICAL_CARD_DELIVERY_SETUP', { physicalCardDeliverySetup: address })
  expect(await vale.giveUp()).toBe('CONFLICT')
  expect(await vale.account()).toEqual({
    accountStage: 'ACTIVE',
    accountProcess: { id: vale.id, status: 'COMPLETED' },
    accountDetail: { accountNumber: expect.any(String) },
  })
  // Its card is on its way, and what it hasn't earned yet isn't claimed.
  const detail = `accountDetail { accountId yieldsSummary { totalEarnedByAccount { raw } } }`
  const { data } = await vale.phone.query(`query GetDepositsAccount { it: getDepositsAccount { ${detail} } }`)
  const { accountId, yieldsSummary } = data.it.accountDetail
  expect(yieldsSummary.totalEarnedByAccount.raw).toBe(0)
  const cards = `query getAccountCards($input: GetAccountCardsInput!) { it: getAccountCards(input: $input) {
    physical { cardId } virtual { cardId }
  } }`
  const answer = await vale.phone.query(cards, { input: { accountId } })
  expect(answer.data.it).toEqual({ physical: [{ cardId: expect.any(String) }], virtual: [] })
})

test('after a refusal the account names the old process for a while', async () => {
  const dalia = await newcomer('dalia', { openingListedSeconds: 0 })
  const first = await dalia.open()
  await sandbox.call('POST', `/people/${dalia.person.id}/opening`, { step: 'BUREAU_VALIDATION' })
  await dalia.until('REJECTED')
  await sandbox.call('PATCH', `/people/${dalia.person.id}`, { openingListedSeconds: 0.3 })
  expect(await dalia.open()).not.toBe(first)
  expect((await dalia.account()).accountProcess).toEqual({ id: first, status: 'REJECTED' })
  while ((await dalia.account()).accountProcess.id !== dalia.id) await new Promise((next) => setTimeout(next, 20))
  expect((await dalia.read()).status).toBe('IN_PROGRESS')
})
