export { CodeScreen } from './code/CodeScreen'
export { useCodeResending } from './code/useCodeResending'
export { IdentityVerificationHooks } from './IdentityVerificationHooks'
export { IdentityVerificationStackNavigator } from './IdentityVerificationStackNavigator'
export { AuthLayoutStyles } from './layout/AuthLayoutStyles'
export { BottomPanel } from './layout/BottomPanel'
export { Header } from './layout/Header'
export { InfoCard } from './layout/InfoCard'
export { Layout } from './layout/Layout'
export { MessageScreen } from './layout/MessageScreen'
export type { StartVerificationProcessProps } from './process/StartVerificationProcessProps'
export { SecurityVerificationMethod } from './security/SecurityVerificationMethod'
export {
  identityVerificationStore,
  setIdentityVerification,
  setSelectedDocumentInIdv,
} from './state/identityVerificationStore'
