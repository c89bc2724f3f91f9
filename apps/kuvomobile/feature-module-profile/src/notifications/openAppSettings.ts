import { Linking } from 'react-native'

/** The app's page in the phone's settings. Tells whether it is open now. */
export const openAppSettings = () =>
  Linking.openSettings().then(
    () => true,
    () => false,
  )
