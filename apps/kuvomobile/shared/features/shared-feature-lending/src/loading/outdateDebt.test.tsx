import { authStore } from '@kuvo/feature-module-auth'
import { appAround } from '@kuvo/render-screen'
import { EntryPoint, UserRole } from '@kuvo/shared-state'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, renderHook } from '@testing-library/react-native'
import { lendingSlice, lendingStore } from '../state/lendingSlice'
import { outdateDebt } from './outdateDebt'
import { useCreditLoad } from './useCreditLoad'

const server = fakeServer()
const debtOf = (minPayment: number) => ({ getClient: { financialStatus: { minPayment } } })
const { updateClientDataBulk, updateRepaymentEntryPoint } = lendingSlice.actions

/** A client with a debt, and the way to read it anew. */
async function client() {
  const { wrapper, store } = appAround({
    reducers: { auth: authStore, lending: lendingStore },
    state: { auth: { id: 'ana', role: UserRole.CLIENT_USER } },
  })
  store.dispatch(updateClientDataBulk({ financialStatus: { minPayment: 50_000 } }))
  const { result } = await renderHook(useCreditLoad, { wrapper })
  return { store, reload: () => result.current.reload() }
}

test('what began to load before a payment doesn’t ask for the same money again', async () => {
  const { store, reload } = await client()
  const old = server.hold(debtOf(50_000))
  server.graphql('GetAuthenticatedClient', old)
  const running = reload()
  await act(() => outdateDebt(store.dispatch))
  await act(old.release)
  await running
  expect(store.getState().lending.isDebtOutdated).toBe(true)

  // The new debt is read also when nobody tells whether the role changed.
  server.graphql('GetUserRole', server.drop)
  server.graphql('GetAuthenticatedClient', debtOf(0))
  await act(reload)
  expect(store.getState().lending).toMatchObject({ isDebtOutdated: false, financialStatus: { minPayment: 0 } })
})

test('whoever ends their credit with a payment gets what the new role has, however late that is known', async () => {
  const { store, reload } = await client()
  await act(() => {
    store.dispatch(updateRepaymentEntryPoint(EntryPoint.PAYMENTS))
    outdateDebt(store.dispatch)
  })
  server.graphql('GetAuthenticatedClient', server.drop)
  server.graphql('GetUserRole', server.drop)
  await act(reload)
  expect(store.getState().lending).toMatchObject({ isDebtOutdated: true, financialStatus: { minPayment: 50_000 } })

  server.graphql('GetUserRole', { getUserRole: { role: 'PREAPPROVED_USER' } })
  server.graphql('getPreapprovalLendingInfo', { getPreapproval: { amount: 1_200_000 } })
  await act(reload)
  expect(store.getState().auth.role).toBe('PREAPPROVED_USER')
  expect(store.getState().lending).toMatchObject({
    isDebtOutdated: false,
    financialStatus: { minPayment: 0 },
    preapproval: { amount: 1_200_000 },
    entryPoints: { repayment: EntryPoint.PAYMENTS },
  })
})

test('a payment that arrives when nobody waits for it any more ends the credit all the same', async () => {
  const { store, reload } = await client()
  server.graphql('GetAuthenticatedClient', { getClient: null })
  server.graphql('GetUserRole', { getUserRole: { role: 'PREAPPROVED_USER' } })
  server.graphql('getPreapprovalLendingInfo', { getPreapproval: { amount: 1_200_000 } })
  await act(reload)
  expect(store.getState().auth.role).toBe('PREAPPROVED_USER')
  expect(store.getState().lending).toMatchObject({
    financialStatus: { minPayment: 0 },
    preapproval: { amount: 1_200_000 },
  })
})
