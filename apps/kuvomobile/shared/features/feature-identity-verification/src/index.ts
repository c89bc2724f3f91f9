export { AuthLayoutStyles, BottomPanel, InfoCard, Layout, MessageScreen } from '@kuvo/ui-components'
export { CodeScreen } from './code/CodeScreen'
export { useCodeResending } from './code/useCodeResending'
export { IdentityVerificationHooks } from './IdentityVerificationHooks'
export { IdentityVerificationStackNavigator } from './IdentityVerificationStackNavigator'
export type { StartVerificationProcessProps } from './process/StartVerificationProcessProps'
export { SecurityVerificationMethod } from './security/SecurityVerificationMethod'
export {
  identityVerificationStore,
  setIdentityVerification,
  setSelectedDocumentInIdv,
} from './state/identityVerificationStore'
