// All that comes after the start screen, in one piece.
export { EnableBiometric } from '../biometrics/EnableBiometric'
export { DataPolicyTreatment } from '../consents/screens/DataPolicyTreatment'
export { KuvoProductsInfo } from '../consents/screens/KuvoProductsInfo'
export { DataPolicyWebView } from '../legal/DataPolicyWebView'
export { WelcomePasswordInput } from '../passwords/enter/WelcomePasswordInput'
export { AccountCreationStack } from './AccountCreationStack'
export { NationalIdLoginStack } from './NationalIdLoginStack'
