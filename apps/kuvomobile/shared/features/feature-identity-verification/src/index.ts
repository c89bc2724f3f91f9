export { IdentityVerificationHooks } from './IdentityVerificationHooks'
export { IdentityVerificationStackNavigator } from './IdentityVerificationStackNavigator'
export { AuthLayoutStyles } from './layout/AuthLayoutStyles'
export { BottomPanel } from './layout/BottomPanel'
export { FormScreen } from './layout/FormScreen'
export { InfoCard } from './layout/InfoCard'
export { MessageScreen } from './layout/MessageScreen'
export { ScreenHeader } from './layout/ScreenHeader'
export type { StartVerificationProcessProps } from './process/StartVerificationProcessProps'
export { SecurityVerificationMethod } from './security/SecurityVerificationMethod'
export {
  identityVerificationStore,
  setIdentityVerification,
  setSelectedDocumentInIdv,
} from './state/identityVerificationStore'
