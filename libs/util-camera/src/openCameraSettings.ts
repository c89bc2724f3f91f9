/*
 * Leads to the system's settings page of this app.
 */
import { Linking } from 'react-native'

export const openCameraSettings = () => Linking.openSettings()
