import { Place, renderScreen } from '@kuvo/render-screen'
import { TransactionNodeStatus as Status, TransactionNodeType as Type } from '@kuvo/shared-bff-util-documents'
import { fakeServer, settled } from '@kuvo/util-fake-server'
import { FeatureModuleDepositsAccountRoutes, useKuvoRoute } from '@kuvo/util-navigation'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { TransactionConstants, TransactionsComponents, TransactionsHooks } from '.'

const { TransactionsList } = TransactionsComponents
const { TRANSACTION_DETAILS } = FeatureModuleDepositsAccountRoutes

const movement = (title: string, changes: object = {}) => ({
  id: title,
  accountId: 'pocket',
  type: Type.DebitCardCashOut,
  status: Status.Succeed,
  statusDetail: null,
  title,
  amount: { formatted: { default: '$ 50.000', full: '$ 50.000', integer: '50.000', decimals: '', sign: null } },
  gmf: null,
  createdAt: { date: 'Hoy', time: '7:15 a. m.' },
  metadata: null,
  ...changes,
})

const server = fakeServer()

/** An account whose movements come two at a time; the newest stands first, and may take its time. */
function answerWith(movements: ReturnType<typeof movement>[], newest?: Promise<void>) {
  server.graphql('listTransactions', async ({ input: { after, first, direction } }) => {
    if (!after) await newest
    const asked = movements.filter(({ type }) => !direction || type.endsWith(direction === 'CASH_IN' ? '_IN' : '_OUT'))
    const start = after ? asked.findIndex(({ id }) => id === after) + 1 : 0
    const page = asked.slice(start, start + first)
    const pageInfo = { hasNextPage: start + first < asked.length, endCursor: page.at(-1)?.id ?? null }
    const data = { listTransactions: { pageInfo, edges: page.map((node) => ({ cursor: node.id, node })) } }
    // A server names beside its answer what is missing in it.
    return page.every(({ amount }) => amount) ? data : { data, errors: [{ message: 'The amount is missing' }] }
  })
}

function Movements() {
  const [selectedTab, setSelectedTab] = useState<keyof typeof TransactionConstants.TRANSACTIONS_TABS>('ALL')
  const list = TransactionsHooks.useTransactionsList({
    accountId: 'savings',
    direction: TransactionConstants.TAB_TO_DIRECTION[selectedTab],
    first: 2,
  })
  const state = {
    isTransactionLoading: list.isLoading,
    isError: list.errorLoadingTransactions,
    errorLabel: 'No cargaron',
    onRetry: list.retryTransactions,
  }
  return (
    <TransactionsList
      data={list.renderedTransactions}
      ListHeaderComponent={
        <TransactionsList.Tabs
          selectedTab={selectedTab}
          onTabChange={setSelectedTab}
          tabNames={{ ALL: 'Todos', CASH_IN: 'Entran', CASH_OUT: 'Salen' }}
        />
      }
      ListEmptyComponent={<TransactionsList.EmptyState {...state} emptyLabel="Nada aún" />}
      ListFooterComponent={
        <TransactionsList.Footer
          {...state}
          pageInfo={list.currentPageInfo}
          loadMoreTransactions={list.loadMoreTransactions}
          loadMoreLabel="Ver más"
        />
      }
    />
  )
}

const Detail = () => <Text>{JSON.stringify(useKuvoRoute().params)}</Text>

const open = () =>
  renderScreen(Movements, {
    others: { BEFORE: Place, [TRANSACTION_DETAILS]: Detail },
    state: { deposits: { accountId: 'savings' } },
  })

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
const titles = () => screen.getAllByText(/^[A-F]$/).map(({ props }) => props.children)

test('pages keep their place when one of them fails, and when money comes in meanwhile', async () => {
  const movements = ['B', 'C', 'D', 'E', 'F'].map((title) => movement(title))
  answerWith(movements)
  const { navigation } = await open()
  await screen.findByText('B')
  await press('Ver más')
  await screen.findByText('E')

  server.graphql('listTransactions', server.drop)
  await press('Ver más')
  await screen.findByText('No cargaron')
  expect(titles()).toEqual(['B', 'C', 'D', 'E'])

  answerWith(movements)
  await press('Intentar de nuevo')
  await screen.findByText('F')
  expect(titles()).toEqual(['B', 'C', 'D', 'E', 'F'])
  expect(screen.queryByRole('button', { name: 'Ver más' })).toBeNull()

  answerWith([movement('A'), ...movements])
  await act(() => navigation.navigate(TRANSACTION_DETAILS))
  await act(() => navigation.goBack())
  await screen.findByText('A')
  expect(titles()).toEqual(['A', 'B', 'C', 'D', 'E', 'F'])
})

test('the next page comes while those in sight are still read again, and a transfer gets its end after it', async () => {
  const earlier = ['B', 'C', 'D', 'E', 'F'].map((title) => movement(title))
  answerWith([movement('A', { status: Status.Pending }), ...earlier])
  const { navigation } = await open()
  await screen.findByText('En proceso')
  await press('Ver más')
  await screen.findByText('D')

  const newest = Promise.withResolvers<void>()
  answerWith([movement('A'), ...earlier], newest.promise)
  await act(() => navigation.navigate(TRANSACTION_DETAILS))
  await act(() => navigation.goBack())
  await press('Ver más')
  await screen.findByText('F')
  expect(screen.getByText('En proceso')).toBeOnTheScreen()

  await act(newest.resolve)
  await waitFor(() => expect(screen.queryByText('En proceso')).toBeNull())
  expect(titles()).toEqual(['A', 'B', 'C', 'D', 'E', 'F'])
})

test('a list that can’t be read says so, and is asked for again', async () => {
  server.graphql('listTransactions', server.drop)
  await open()
  await screen.findByText('No cargaron')
  answerWith([])
  await press('Intentar de nuevo')
  await screen.findByText('Nada aún')
})

test('another tab shows nothing of the one before', async () => {
  answerWith([movement('A'), movement('B', { type: Type.BreBPaymentIn })])
  await open()
  await screen.findByText('A')
  const incoming = server.hold({ listTransactions: { pageInfo: { hasNextPage: false, endCursor: null }, edges: [] } })
  server.graphql('listTransactions', incoming)
  await fireEvent.press(screen.getByRole('tab', { name: 'Entran' }))
  expect(screen.queryByText('A')).toBeNull()
  await act(incoming.release)
  expect(screen.getByText('Nada aún')).toBeOnTheScreen()
  expect(server.requests.at(-1)?.variables.input).toMatchObject({ direction: 'CASH_IN', accountId: 'savings' })
})

test('without an account nothing is asked for', async () => {
  await renderScreen(() => <Text>{String(TransactionsHooks.useTransactionsList({ first: 2 }, true).isLoading)}</Text>)
  await act(settled)
  expect(screen.getByText('true')).toBeOnTheScreen()
  expect(server.requests).toEqual([])
})

const refused = { status: Status.RejectedByInsufficientBalance, statusDetail: 'Sin saldo' }

test.each<[string, object, (string | RegExp)[]]>([
  ['that has left', {}, ['A', 'Hoy - 7:15 a. m.', '$ 50.000']],
  ['that came back', { status: Status.Refunded }, ['A', '$ 50.000']],
  ['that has come in', { type: Type.BreBPaymentIn }, ['+ ', '$ 50.000']],
  ['with its tax', { gmf: { formatted: { full: '$ 200' } } }, ['- $ 200 4xMil']],
  ['that waits', { status: Status.Pending }, ['A', 'En proceso']],
  ['that was refused', refused, ['Sin saldo\nA']],
  ['with a new status', { status: 'HELD' as Status }, ['A', 'En proceso']],
  ['of a new type', { type: 'LOTTERY_IN' as Type }, ['A', '$ 50.000']],
  ['from a pocket', { type: Type.SelfTransferIn }, ['A', 'Hoy', '+ ']],
  ['to a pocket that waits', { type: Type.SelfTransferOut, status: Status.Pending }, ['A', 'En proceso']],
  ['to a pocket that was refused', { type: Type.SelfTransferOut, ...refused }, ['Sin saldo\nA']],
  ['that is none, but a balance', { type: Type.Balance, ...refused }, ['A - ', '$ 50.000']],
])('a movement %s says so', async (_, changes, texts) => {
  answerWith([movement('A', changes)])
  await open()
  for (const text of texts) expect(await screen.findByText(text)).toBeOnTheScreen()
  if (!texts.includes('+ ')) expect(screen.queryByText('+ ')).toBeNull()
})

test('a balance of earlier is hidden with the one of today', async () => {
  answerWith([movement('A', { type: Type.Balance })])
  await renderScreen(Movements, { state: { deposits: { accountId: 'savings', amountVisible: false } } })
  expect(await screen.findByLabelText('Valor oculto')).toBeOnTheScreen()
  expect(screen.queryByText(/50/)).toBeNull()
})

test.each<[string, object, object | null]>([
  ['a movement of the savings account', {}, { accountId: 'savings' }],
  ['a transfer from a pocket', { type: Type.SelfTransferIn }, { accountId: 'pocket' }],
  ['a movement without a detail', { metadata: { hasDetailsView: false } }, null],
])('%s opens its detail, if it has one', async (_, changes, params) => {
  const { type } = movement('A', changes)
  answerWith([movement('A', changes)])
  const { place } = await open()
  await fireEvent.press(await screen.findByText('A'))
  expect(place()).toBe(params ? TRANSACTION_DETAILS : 'SCREEN')
  if (params) {
    const opened = JSON.stringify({ transactionId: 'A', ...params, transactionType: type })
    expect(await screen.findByText(opened)).toBeOnTheScreen()
  }
})

test('a movement without its amount says so beside the others, and its detail can be opened', async () => {
  answerWith([movement('Café La Vereda'), movement('Mercado', { title: null, amount: null })])
  const { place } = await renderScreen(Movements, { others: { [TRANSACTION_DETAILS]: Place } })
  await screen.findByText('Café La Vereda')
  await fireEvent.press(screen.getByText('No pudimos leerlo completo'))
  expect(place()).toBe(TRANSACTION_DETAILS)
})
