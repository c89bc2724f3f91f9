import { type Json, type Phone, TestSandbox } from '../../testing/sandbox.ts'

const sandbox = new TestSandbox()
beforeAll(() => sandbox.start(), 30_000)
afterAll(() => sandbox.stop())

const CARDS = `query cards($input: GetAccountCardsInput!) {
  getAccountCards(input: $input) { physical { cardId cardStatus } virtual { cardId cardStatus } }
}`
const CREATE = 'mutation create($input: CreateCardInput!) { createCard(createCardInput: $input) { cardId } }'
const CHANGE = 'mutation change($input: UpdateCardStatusInput!) { updateCardStatus(input: $input) { accepted } }'
const PAGE = `query page($input: GetSensitiveCardDataIframeUrlInput!) {
  getSensitiveCardOperationIframeUrl(input: $input) { iframeUrl }
}`
const START = `mutation start($input: StartIdentityVerificationInput!) {
  startIdentityVerification(startIdentityVerificationInput: $input) { id }
}`

async function saver(like: string, cards: object = {}) {
  const person = await sandbox.newPerson(like, { identityProvider: 'vendor', identityReviewSeconds: 0 })
  await sandbox.call('POST', `/people/${person.id}/cards`, cards)
  const phone = sandbox.phone()
  await phone.logIn(person)
  const { data } = await phone.query('query own { getDepositsAccount { accountDetail { accountId } } }')
  return { person, phone, accountId: data.getDepositsAccount.accountDetail.accountId as string }
}

const codeOf = ({ errors }: Json) => errors?.[0].extensions.code

/** The person shows who they are, at the outside vendor. */
async function passCheck(phone: Phone, id: string) {
  const headers = { 'x-legal-entity': 'CF' }
  const input = { referenceId: crypto.randomUUID(), origin: 'DEPOSITS_CARDS_MANAGEMENT', type: 'SOFT', user: { id } }
  const { data } = await phone.query(START, { input }, { ...headers, 'x-kuvo-idempotency-key': crypto.randomUUID() })
  const query = `query session($input: GetVeriffSessionUrlInput!) {
    getVeriffSessionUrl(getVeriffSessionUrlInput: $input) { sessionUrl }
  }`
  const identityVerificationId = data.startIdentityVerification.id
  const session = await phone.query(query, { input: { identityVerificationId } }, headers)
  await fetch(`${session.data.getVeriffSessionUrl.sessionUrl}/done`, { method: 'POST' })
}

const place = (municipality: string) => ({
  formattedAddress: 'Calle 10 # 43-12',
  department: { value: '05', label: 'Antioquia' },
  municipality: { value: municipality, label: municipality },
})

test('a card is made and paid once, in its own time, and a physical one needs a place that exists', async () => {
  const { person, phone, accountId } = await saver('abril', { processorSeconds: 0 })
  const create = (input: object) => phone.query(CREATE, { input: { accountId, ...input } })
  expect(codeOf(await create({ cardType: 'PHYSICAL' }))).toBe('BAD_USER_INPUT')
  expect(codeOf(await create({ cardType: 'PHYSICAL', address: place('Cali') }))).toBe('BAD_USER_INPUT')
  expect(codeOf(await create({ cardType: 'PHYSICAL', address: place('Medellín') }))).toBe('CARD_NOT_PAID')
  const ledger = `/people/${person.id}/movements`
  await sandbox.call('POST', ledger, { type: 'PSE_DEPOSIT_IN', amount: 50_000, title: 'Recarga' })
  // A listed department by its id, a municipality by its name.
  expect(codeOf(await create({ cardType: 'PHYSICAL', address: place('Medellín') }))).toBeUndefined()
  expect(codeOf(await create({ cardType: 'VIRTUAL' }))).toBeUndefined()
  expect(codeOf(await create({ cardType: 'VIRTUAL' }))).toBe('CARD_LIMIT')
  expect(codeOf(await create({ cardType: 'PHYSICAL', address: place('Medellín') }))).toBe('CARD_LIMIT')
  expect((await sandbox.call('GET', ledger)).body.account.balance.total).toBe(50_000 - 12_900 * 1.004)
  const { physical, virtual } = (await phone.query(CARDS, { input: { accountId } })).data.getAccountCards
  expect([...physical, ...virtual].map(({ cardStatus }: Json) => cardStatus)).toEqual(['CREATED', 'ACTIVE'])
})

test('a lost card pays no more once it is frozen, and makes room for another once it is closed or expired', async () => {
  const { person, phone, accountId } = await saver('sofia', { processorSeconds: 0 })
  const { physical } = (await phone.query(CARDS, { input: { accountId } })).data.getAccountCards
  const card = `/people/${person.id}/cards/4821`
  const pay = async () =>
    (await sandbox.call('POST', `${card}/payments`, { amount: 10_000, title: 'Café' })).body.status
  const replace = () => phone.query(CREATE, { input: { accountId, cardType: 'PHYSICAL', address: place('Medellín') } })
  expect(await pay()).toBe('SUCCEED')
  await phone.query(CHANGE, { input: { accountId, cardId: physical[0].cardId, type: 'FREEZE_DEBIT_CARD' } })
  expect(await pay()).toBeUndefined()
  expect(codeOf(await replace())).toBe('CARD_LIMIT')
  await sandbox.call('DELETE', card)
  expect(codeOf(await replace())).toBeUndefined()
  await sandbox.call('POST', `/people/${person.id}/cards`, { type: 'PHYSICAL', status: 'EXPIRED' })
  expect(codeOf(await replace())).toBeUndefined()
})

test('secrets and a thawed card are for whoever has shown who they are; each page opens once', async () => {
  const { person, phone, accountId } = await saver('sofia')
  const other = await saver('sofia')
  const { physical } = (await phone.query(CARDS, { input: { accountId } })).data.getAccountCards
  const own = { accountId, cardId: physical[0].cardId }
  const change = async (type: string) => phone.query(CHANGE, { input: { ...own, type } })
  const ask = (asker: Phone = phone) => asker.query(PAGE, { input: { ...own, operation: 'VIEW_DEBIT_CARD_PIN' } })
  expect((await change('FREEZE_DEBIT_CARD')).data.updateCardStatus.accepted).toBe(true)
  expect(codeOf(await change('UNFREEZE_DEBIT_CARD'))).toBe('IDENTITY_CHECK_REQUIRED')
  expect(codeOf(await ask())).toBe('IDENTITY_CHECK_REQUIRED')
  expect(codeOf(await ask(other.phone))).toBe('NOT_FOUND')

  await passCheck(phone, person.id)
  const { iframeUrl } = (await ask()).data.getSensitiveCardOperationIframeUrl
  expect(new URL(iframeUrl).hostname).not.toBe(new URL(sandbox.address).hostname)
  expect([(await fetch(iframeUrl)).status, (await fetch(iframeUrl)).status]).toEqual([200, 410])
  expect((await change('UNFREEZE_DEBIT_CARD')).data.updateCardStatus.accepted).toBe(true)
})
