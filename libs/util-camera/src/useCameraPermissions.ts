import { Camera } from 'expo-camera'
import { useCallback, useEffect, useState } from 'react'
import { AppState } from 'react-native'
import { CameraPermissionStatus } from './CameraPermissionStatus'
import { openCameraSettings } from './openCameraSettings'

/** Whether the app may use the camera; what somebody changes in the phone's settings is known once they are back. */
export function useCameraPermissions() {
  const [currentPermissions, setCurrentPermissions] = useState<CameraPermissionStatus>()

  const read = useCallback(async (): Promise<CameraPermissionStatus> => {
    const { status } = await Camera.getCameraPermissionsAsync()
    setCurrentPermissions(status)
    return status
  }, [])

  useEffect(() => {
    const readQuietly = () => void read().catch(() => {})
    readQuietly()
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') readQuietly()
    })
    return () => subscription.remove()
  }, [read])

  /** Asks whoever was never asked; whoever said no is taken to the settings. */
  async function requestPermissions(): Promise<CameraPermissionStatus> {
    const known = await read()
    if (known === CameraPermissionStatus.DENIED) await openCameraSettings()
    if (known !== CameraPermissionStatus.UNDETERMINED) return known
    const { status } = await Camera.requestCameraPermissionsAsync()
    setCurrentPermissions(status)
    return status
  }

  return { currentPermissions, requestPermissions }
}
