// All that needs the camera, in one piece.
export { IdvDeniedPermissions } from './screens/IdvDeniedPermissions'
export { IdvRecheckPhoto } from './screens/IdvRecheckPhoto'
export { IdvBackPhoto, IdvFrontPhoto, IdvSelfiePhoto } from './screens/photoScreens'
