import { randomUUID } from 'node:crypto'
import { type Json, type Phone, TestSandbox } from '../../testing/sandbox.ts'

const sandbox = new TestSandbox()
beforeAll(() => sandbox.start(), 30_000)
afterAll(() => sandbox.stop())

const wanted = { companyCode: 'movil-andina', productId: 'ma-saldo', phoneNumber: '3104564821', amount: 20_000 }

const pay = (phone: Phone, changes: object = {}, key: string = randomUUID()) =>
  phone.query(
    'mutation X($input: CreateTopUpPaymentInput!) { it: createTopUpPayment(input: $input) { operationId status } }',
    { input: { ...wanted, ...changes } },
    key ? { 'x-kuvo-idempotency-key': key } : {},
  )

async function stateOf(phone: Phone) {
  const { data } = await phone.query(`query X {
    getClient { kuvoCupo { remainingBalance } financialStatus { fullPayment } }
    getTopUpCreditSummary { totalAmount nextPaymentDate }
    getRecentTopUpPayments { payments { operationId phoneNumber amount } }
    getLendingTransactions(getTransactionsInput: { types: [BNPL] }) {
      transactions { ... on BnplTransaction { amount status ally { name } } }
    }
  }`)
  const { kuvoCupo, financialStatus } = data.getClient
  const { payments } = data.getRecentTopUpPayments
  return {
    left: kuvoCupo.remainingBalance,
    owed: financialStatus.fullPayment,
    used: data.getTopUpCreditSummary.totalAmount,
    recent: payments.length,
    latest: payments[0] as Json,
    payDay: data.getTopUpCreditSummary.nextPaymentDate,
    movement: data.getLendingTransactions.transactions[0] as Json,
  }
}

async function open(changes: object = {}) {
  const person = await sandbox.newPerson('ximena', { topUpSeconds: 0, ...changes })
  const phone = sandbox.phone()
  await phone.logIn(person)
  return { person, phone, before: await stateOf(phone) }
}

/** As it stands once the operator has answered. */
async function endOf(phone: Phone, operationId: string): Promise<string> {
  const query = 'query X($id: String!) { it: getBillTopUpOperation(operationId: $id) { status } }'
  const { status } = (await phone.query(query, { id: operationId })).data.it
  return status
}

test('a top-up is charged once, shows everywhere, and is paid on the day that was named', async () => {
  const { phone, before } = await open()
  const key = randomUUID()
  const answers = await Promise.all([pay(phone, {}, key), pay(phone, {}, key)])
  const [id] = new Set(answers.map(({ data }) => data.it.operationId))
  expect(await endOf(phone, id)).toBe('CONFIRMED')
  const after = await stateOf(phone)
  expect(after).toMatchObject({
    left: before.left - 20_000,
    owed: before.owed + 20_000,
    used: before.used + 20_000,
    recent: before.recent + 1,
    latest: { operationId: id, phoneNumber: '3104564821' },
    payDay: before.payDay,
    movement: { status: 'CURRENT', ally: { name: 'Recarga Móvil Andina' } },
  })
  const messages = (await sandbox.call('GET', '/inbox.json?to=3104564821')).body as Json[]
  expect(messages.filter(({ text }) => text.includes('te llegó una recarga'))).toHaveLength(1)
})

test('what the operator refuses is given back, and a pending one ends when it is decided', async () => {
  const { phone, person, before } = await open({ topUp: 'pending' })
  const { data } = await pay(phone)
  expect(await endOf(phone, data.it.operationId)).toBe('PENDING')
  expect(await stateOf(phone)).toMatchObject({ left: before.left - 20_000 })
  await sandbox.call('PATCH', `/people/${person.id}`, { topUp: 'fails' })
  expect(await endOf(phone, data.it.operationId)).toBe('FAILED')
  expect(await stateOf(phone)).toMatchObject({ left: before.left, owed: before.owed, recent: before.recent })
})

test.each([
  ['a number with the country’s code', { phoneNumber: '+573104564' }, 'INVALID_PHONE_NUMBER', {}],
  ['an amount below the product’s', { amount: 4999 }, 'INVALID_AMOUNT', {}],
  ['another price for a package', { productId: 'ma-voz', amount: 5000 }, 'INVALID_AMOUNT', {}],
  ['a product that isn’t sold any more', { productId: 'ma-viejo', amount: 9000 }, 'INVALID_AMOUNT', {}],
  ['more than the line has left', { amount: 60_000 }, 'INSUFFICIENT_CREDIT', { creditLine: 70_000 }],
  ['a line that is paused', {}, 'CREDIT_LINE_UNAVAILABLE', { creditLineState: 'FROZEN' }],
])('%s is refused, and nothing is owed', async (_, input, code, changes) => {
  const { phone, before } = await open(changes)
  expect((await pay(phone, input)).errors[0].extensions.code).toBe(code)
  expect(await stateOf(phone)).toEqual(before)
})

test('without an idempotency key nothing is paid', async () => {
  const { phone, before } = await open()
  expect((await pay(phone, {}, '')).errors).toHaveLength(1)
  expect(await stateOf(phone)).toEqual(before)
})
