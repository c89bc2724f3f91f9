export { FinancialProductAcquisitionHooks } from './FinancialProductAcquisitionHooks'
export { FinancialProductAcquisitionStackNavigator } from './FinancialProductAcquisitionStackNavigator'
