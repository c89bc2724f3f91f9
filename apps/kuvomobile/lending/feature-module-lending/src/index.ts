export { BenefitsModuleNavigation } from '@kuvo/feature-module-benefits'
export {
  DocumentsModuleAdapters,
  DocumentsModuleGqlOperations,
  DocumentsModuleNavigation,
  DocumentsModuleStackNavigator,
} from '@kuvo/feature-module-documents'
export { lendingStore } from '@kuvo/shared-feature-lending'
export { CashAdvanceCreditCard } from './cash-advance/CashAdvanceCreditCard'
export { CashAdvanceEducationalScreen } from './cash-advance/CashAdvanceEducationalScreen'
export { CashAdvanceStatusScreen } from './cash-advance/CashAdvanceStatusScreen'
export { EducationalModalStates } from './credit-line/educational'
export { getPremiumVariant, isPrimeIntroRollout } from './credit-line/premium'
export { CreditsScreen } from './credits/CreditsScreen'
export { useCreditInstead } from './credits/useCreditInstead'
export { CreditHome } from './home/CreditHome'
export { useIsLargerCreditPremium } from './home/mini-lending/MiniEligibility'
export { LendingModuleComponents } from './LendingModuleComponents'
export { LendingModuleConstants } from './LendingModuleConstants'
export { LendingModuleGql } from './LendingModuleGql'
export { LendingModuleHooks } from './LendingModuleHooks'
export { LendingModuleScreens } from './LendingModuleScreens'
export { LendingModuleUtils } from './LendingModuleUtils'
export { CupoCommunication } from './notices/CupoCommunication'
export { choosePreapproval, lastEvening } from './offers/choosePreapproval'
export { PreapprovalType } from './offers/PreapprovalType'
