import type { SharedState } from '@kuvo/shared-state'
import { FeatureIdentityVerificationRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useStore } from 'react-redux'
import { initialState, setIdentityVerification } from '../state/identityVerificationStore'
import type { StartVerificationProcessProps } from './StartVerificationProcessProps'

const { FEATURE_MODULE_IDENTITY_VERIFICATION, FEATURE_MODULE_IDENTITY_IDV_ENTRY_POINT } =
  FeatureIdentityVerificationRoutes

export function useStartIdentityVerificationProcess() {
  const store = useStore<SharedState>()
  const navigation = useKuvoNavigation()

  function startVerificationProcess({
    originStackNavigator,
    callbackScreenName,
    user = loggedIn(store.getState().auth),
    ...request
  }: StartVerificationProcessProps) {
    store.dispatch(
      setIdentityVerification({
        // What the last request left must not answer for this one.
        ...initialState,
        originStackNavigator,
        callbackScreenName,
        inputData: { ...request, user },
      }),
    )
    navigation.navigate(FEATURE_MODULE_IDENTITY_VERIFICATION, { screen: FEATURE_MODULE_IDENTITY_IDV_ENTRY_POINT })
  }

  return { startVerificationProcess }
}

const loggedIn = ({ id = '', fullName, email, phoneNumber, document }: SharedState['auth']) => ({
  id,
  name: fullName,
  email,
  phone: phoneNumber,
  nationalIDType: document?.type,
  nationalIDNumber: document?.number,
})
