/*
 * Opens CreditsScreen for two people who are not clients and checks what they find: a guest can go
 * from the payments back to the credits, and somebody with a used preapproval reads about it
 * there.
 */
import { renderScreen } from '@kuvo/render-screen'
import { lendingStore } from '@kuvo/shared-feature-lending'
import { initialStates, UserRole } from '@kuvo/shared-state'
import { ModalProvider } from '@kuvo/ui-components-mobile-legacy'
import { fireEvent, screen } from '@testing-library/react-native'
import { CreditsScreen } from './CreditsScreen'

test('whoever has no credit comes back to its offer from the payments that a link opened', async () => {
  // Tabs count from 0, so 1 is the payments. A guest gets the placeholder there, and sees the tab
  // bar only because the open tab is not the credits.
  await renderScreen(CreditsScreen, {
    params: { tab: 1 },
    Wrapper: ModalProvider,
    reducers: { lending: lendingStore },
    state: { auth: { id: 'mateo', role: UserRole.GUEST_USER } },
  })
  expect(screen.getByText('No tienes nada por pagar')).toBeOnTheScreen()
  await fireEvent.press(screen.getByRole('tab', { name: 'Créditos' }))
  expect(screen.queryByText('No tienes nada por pagar')).toBeNull()
  // Back on the credits the bar goes away, since on that tab it is drawn for clients alone.
  expect(screen.queryByRole('tab')).toBeNull()
})

test('whoever used their approved credit finds somebody to ask about it where their credits stand', async () => {
  // The distant date keeps the result from depending on the day on which the test runs.
  const preapproval = { amount: 1_200_000, expirationDate: '2999-01-01', used: true }
  await renderScreen(CreditsScreen, {
    Wrapper: ModalProvider,
    state: {
      auth: { id: 'lorena', role: UserRole.PREAPPROVED_USER },
      lending: { ...initialStates.lending, loadStatus: 'loaded', preapproval },
    },
  })
  expect(screen.getByText(/Ya usaste el crédito/)).toBeOnTheScreen()
  expect(screen.getByRole('button', { name: 'Escribirnos por WhatsApp' })).toBeOnTheScreen()
})
