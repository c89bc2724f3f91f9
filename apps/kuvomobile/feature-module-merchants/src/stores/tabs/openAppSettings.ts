import { Linking } from 'react-native'

export const openAppSettings = () => void Linking.openSettings()
