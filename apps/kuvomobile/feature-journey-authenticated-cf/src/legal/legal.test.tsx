import { renderScreen } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { screen } from '@testing-library/react-native'
import { LegalTermsCF, LegalTermsCFHome } from './LegalTerms'

const server = fakeServer()
const auth = { isLoggedIn: true, isLoggedInAsFC: true }
const account = (accountId?: string) => ({ getDepositsAccount: { accountDetail: accountId ? { accountId } : null } })

test.each<[string, object, string]>([
  ['savings', account('a-1'), 'Kuvo CF, tus ahorros'],
  ['savings that couldn’t be looked up', () => server.drop(), 'Kuvo CF, tus ahorros'],
  ['nothing yet', account(), 'Todavía no tienes ninguno. Cuando abras uno, sus documentos van a estar aquí.'],
])('whoever has %s finds where the documents are', async (_, answer, words) => {
  server.graphql('GetDepositsAccount', answer)
  await renderScreen(LegalTermsCFHome, { state: { auth } })
  expect(await screen.findByText(words)).toBeOnTheScreen()
  expect(screen.queryByText('Kuvo SAS, tu cupo')).toBeNull()
})

test('the savings company’s documents are named', async () => {
  await renderScreen(LegalTermsCF)
  expect(screen.getByText('Autorización de tus datos')).toBeOnTheScreen()
  expect(screen.getByText('Política de privacidad')).toBeOnTheScreen()
})
