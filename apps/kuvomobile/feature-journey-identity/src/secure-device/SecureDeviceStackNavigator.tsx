import { AUTH_ACTIONS } from '@kuvo/shared-state'
import { createKuvoStackNavigator, FeatureModuleSecureDeviceRoutes } from '@kuvo/util-navigation'
import { useDispatch } from 'react-redux'
import { useOnFocus } from '../start/useOnFocus'
import { DeviceEnrollmentBanner } from './DeviceEnrollmentBanner'
import { EnrollmentConfirmationStarting } from './EnrollmentConfirmationStarting'

const {
  FEATURE_MODULE_IDENTITY_USER_DEVICES_DEVICE_ENROLLMENT_BANNER,
  FEATURE_MODULE_IDENTITY_USER_DEVICES_ENROLLMENT_CONFIRMATION,
} = FeatureModuleSecureDeviceRoutes

const Stack = createKuvoStackNavigator()

/** Makes this phone the secure device of whoever is logged in. */
export function SecureDeviceStackNavigator() {
  const dispatch = useDispatch()
  // It may be the redirection after the login that led here: it has done its work.
  useOnFocus(() => {
    dispatch(AUTH_ACTIONS.setAfterLoginRedirection({ active: false, screen: '', params: {} }))
  })
  return (
    <Stack.Navigator
      initialRouteName={FEATURE_MODULE_IDENTITY_USER_DEVICES_DEVICE_ENROLLMENT_BANNER}
      screenOptions={{ headerShown: false }}
    >
      <Stack.Screen
        name={FEATURE_MODULE_IDENTITY_USER_DEVICES_DEVICE_ENROLLMENT_BANNER}
        getComponent={() => DeviceEnrollmentBanner}
      />
      <Stack.Screen
        name={FEATURE_MODULE_IDENTITY_USER_DEVICES_ENROLLMENT_CONFIRMATION}
        getComponent={() => EnrollmentConfirmationStarting}
      />
    </Stack.Navigator>
  )
}
