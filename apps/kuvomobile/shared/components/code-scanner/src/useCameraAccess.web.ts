import { CameraPermissionStatus } from '@kuvo/util-camera'

/** In a browser the code is typed: nobody is asked for their camera. */
export const useCameraAccess = () => ({
  currentPermissions: CameraPermissionStatus.GRANTED,
  requestPermissions: async () => CameraPermissionStatus.GRANTED,
})
