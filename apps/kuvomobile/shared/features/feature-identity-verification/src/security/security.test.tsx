import { appAround } from '@kuvo/render-screen'
import { emailVerificationStore } from '@kuvo/shared-email-verification-state'
import { IdType } from '@kuvo/shared-state'
import { act, renderHook } from '@testing-library/react-native'
import {
  identityVerificationStore,
  initialState,
  setIdentityVerification,
  setSelectedDocumentInIdv,
} from '../state/identityVerificationStore'
import type { SecurityVerificationMethod } from './SecurityVerificationMethod'
import { useSecurityVerification } from './useSecurityVerification'

const mockNavigate = jest.fn()
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}))

async function use(method: SecurityVerificationMethod) {
  const { store, wrapper } = appAround({
    state: { auth: { id: 'ana', document: { type: 'CC', number: '1' } } },
    reducers: { emailVerification: emailVerificationStore, identityVerification: identityVerificationStore },
  })
  const { result } = await renderHook(() => useSecurityVerification(method), { wrapper })
  return { store, security: () => result.current }
}

test('a new request wipes the last one, and counts as verified only with an id of its own', async () => {
  const { store, security } = await use('HARD')
  await act(() => {
    store.dispatch(setSelectedDocumentInIdv(IdType.CEDULA_DIGITAL))
    store.dispatch(setIdentityVerification({ identityVerificationId: 'old', inputData: { referenceId: 'old' } }))
  })
  expect(security().isVerified({ id: 'old' })).toBe(true)

  await act(() =>
    security().executeVerification({
      id: 'new',
      origin: 'DEPOSITS_CARDS_MANAGEMENT',
      onSuccessScreenName: 'CARD',
      abortedProcessScreenName: 'CARDS',
    }),
  )
  expect(store.getState().identityVerification).toEqual({
    ...initialState,
    originStackNavigator: 'CARDS',
    callbackScreenName: 'CARD',
    inputData: expect.objectContaining({ referenceId: 'new', user: expect.objectContaining({ id: 'ana' }) }),
  })
  expect(['old', 'new'].map((id) => security().isVerified({ id }))).toEqual([false, false])
  await act(() => void store.dispatch(setIdentityVerification({ identityVerificationId: 'v1' })))
  expect(security().isVerified({ id: 'new' })).toBe(true)
})

test('a request may ask for another method than the usual one', async () => {
  const { security } = await use('HARD')
  security().executeVerification({ id: '7', type: 'EMAIL_VERIFICATION', origin: 'LIMITS', legalEntity: 'CF' })
  expect(mockNavigate).toHaveBeenLastCalledWith('FEATURE_MODULE_EMAIL_VERIFICATION', {
    referenceId: '7',
    origin: 'LIMITS',
    legalEntity: 'CF',
  })
})

test('methods that don’t exist yet fail aloud and verify nobody', async () => {
  const { security } = await use('BIOMETRIC')
  expect(() => security().executeVerification({ id: '7' })).toThrow('Security verification not implemented yet')
  expect(security().isVerified({ id: '7' })).toBe(false)
})
