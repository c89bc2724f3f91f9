import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { appAround } from '@kuvo/render-screen'
import { lendingStore } from '@kuvo/shared-feature-lending'
import { act, renderHook } from '@testing-library/react-native'
import { useNotePayment } from './useNotePayment'

test('an answer that comes after the logout warns nobody else of a payment', async () => {
  AppStorage.setProvider('ASYNC_STORAGE')
  const auth = (state = { id: 'ana' }, { type }: { type: string }) => (type === 'next' ? { id: 'luis' } : state)
  const { store, wrapper } = appAround({ reducers: { auth, lending: lendingStore } })
  const noteForAna = (await renderHook(useNotePayment, { wrapper })).result.current
  await act(async () => void store.dispatch({ type: 'next' }))
  noteForAna()
  expect(store.getState().lending.isDebtOutdated).toBe(false)
  expect(await AppStorage.getItem(StorageKeys.LAST_PAYMENT_DATE)).toBeNull()
})
