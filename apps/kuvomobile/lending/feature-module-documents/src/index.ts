export { DocumentsModuleNavigation, DocumentsModuleStackNavigator } from './DocumentsModuleNavigation'
export { useLoansInGoodStanding } from './data/certificates'
export { DocumentsModuleAdapters, DocumentsModuleGqlOperations } from './data/operations'
