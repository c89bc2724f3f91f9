export { useCameraPermissions as useCameraAccess } from '@kuvo/util-camera'
