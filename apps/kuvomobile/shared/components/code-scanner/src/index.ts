export { CodeScanner } from './CodeScanner'
export { useCameraAccess } from './useCameraAccess'
