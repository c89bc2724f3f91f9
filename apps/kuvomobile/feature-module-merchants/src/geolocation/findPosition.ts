import { Accuracy, getCurrentPositionAsync, PermissionStatus, requestForegroundPermissionsAsync } from 'expo-location'
import type { Position } from '../state/geoSlice'

/** Asks for permission, then for the position; nothing when the phone can't tell where it is. */
export async function findPosition(): Promise<Position | 'denied' | undefined> {
  try {
    const { granted, status } = await requestForegroundPermissionsAsync()
    if (status === PermissionStatus.DENIED) return 'denied'
    if (!granted) return undefined
    const { coords } = await getCurrentPositionAsync({ accuracy: Accuracy.Balanced })
    return { latitude: coords.latitude, longitude: coords.longitude }
  } catch {
    return undefined
  }
}
