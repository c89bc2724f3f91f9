/*
 * Checks the race between a slow credit load and a payment: a load that began before the debt was
 * marked outdated must leave the mark standing, and one that begins afterwards must clear it.
 */
import { fakeServer } from '@kuvo/util-fake-server'
import { act } from '@testing-library/react-native'
import { openLending } from '../testing/openLending'
import { outdateDebt } from './outdateDebt'
import { useCreditLoad } from './useCreditLoad'

const server = fakeServer()

test('what began to load before a payment doesn’t ask for the same money again', async () => {
  let reload = async () => {}
  const Home = () => {
    reload = useCreditLoad().reload
    return null
  }
  const { store } = await openLending(Home, { financialStatus: { minPayment: 50_000 } })
  const old = server.hold({ getClient: { financialStatus: { minPayment: 50_000 } } })
  server.graphql('GetAuthenticatedClient', old)
  // Not awaited here: the held request has to be still open when outdateDebt runs, and its answer
  // is released only after that.
  const running = reload()
  await act(() => outdateDebt(store.dispatch))
  await act(old.release)
  await running
  expect(store.getState().lending.isDebtOutdated).toBe(true)

  server.graphql('GetAuthenticatedClient', { getClient: { financialStatus: { minPayment: 0 } } })
  await act(reload)
  expect(store.getState().lending).toMatchObject({ isDebtOutdated: false, financialStatus: { minPayment: 0 } })
})
