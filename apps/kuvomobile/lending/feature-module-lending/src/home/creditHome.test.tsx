/*
 * Renders the credit home with a fake server and a hand-built store, and checks which rows and
 * texts a person sees. `open` is the way in for each test: it takes only the lending fields that
 * matter there, and fills in the rest from the initial state, marked as loaded.
 */
import { renderScreen } from '@kuvo/render-screen'
import { type IncentivesState, initialStates, type LendingState } from '@kuvo/shared-state'
import { ModalProvider } from '@kuvo/ui-components-mobile-legacy'
import { fakeServer } from '@kuvo/util-fake-server'
import { screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { CreditHome } from './CreditHome'

const server = fakeServer()

/**
 * Free of interest for up to 3 instalments, on amounts from 50,000 to 1,500,000. The far-off
 * expiry keeps it current, and noon UTC is still the 17th in zones several hours away.
 */
const threeInstalments = {
  type: 'CUPO',
  interestRate: 0,
  maxInstallment: 3,
  minAmount: 50_000,
  maxAmount: 1_500_000,
  expiresAt: '2999-01-17T12:00:00Z',
} as IncentivesState['incentives'][number]
const usable = { state: { value: 'AVAILABLE' }, isPurchaseAffordable: true, remainingBalance: 900_000 } as const

/**
 * `changes` is spread last, so a test can override even `loadStatus`.
 */
function open(changes: Partial<LendingState>, offer?: string) {
  // The credit is read again whenever somebody comes back.
  server.graphql('GetAuthenticatedClient', server.drop)
  return renderScreen(() => <CreditHome offer={offer && <Text>{offer}</Text>} />, {
    Wrapper: ModalProvider,
    state: {
      auth: { id: 'ana', isLoggedIn: true, role: 'CLIENT_USER' },
      incentives: { incentives: [threeInstalments] },
      lending: { ...initialStates.lending, loadStatus: 'loaded', ...changes },
    },
  })
}

test('what is free of interest is told once, with its place, limits and date', async () => {
  await open({ kuvoCupo: usable })
  expect(screen.getAllByRole('button', { name: 'Sin intereses: 3 cuotas' })).toHaveLength(1)
  for (const text of ['De $\u00a050.000 a $\u00a01.500.000', 'Tienda de Kuvo', 'Hasta el 17 ene 2999']) {
    expect(screen.getByText(text)).toBeOnTheScreen()
  }
})

test('a paused line says why, promises nothing, and leaves no empty row', async () => {
  await open({ kuvoCupo: { state: { value: 'FROZEN', reason: 'ECM_POLICY' } } })
  expect(screen.getByText(/Lo estamos revisando/)).toBeOnTheScreen()
  // Neither the frozen line nor an offer gives the row a card here, so its heading has to go too.
  expect(screen.queryByText('Para ti')).toBeNull()
})

test('the journey’s own card stands in the row, also alone', async () => {
  await open({ kuvoCupo: { state: { value: 'FROZEN', reason: 'ECM_POLICY' } } }, 'Recarga tu celular')
  expect(screen.getByText('Para ti')).toBeOnTheScreen()
  expect(screen.getByText('Recarga tu celular')).toBeOnTheScreen()
})
