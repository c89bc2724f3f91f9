// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { CheckoutRoutes } from '@kuvo/util-navigation'
export { CheckoutModuleAdapters } from './CheckoutModuleAdapters'
export { CheckoutModuleComponents } from './CheckoutModuleComponents'
export { CheckoutModuleGqlOperations } from './CheckoutModuleGqlOperations'
export { CheckoutModuleHooks } from './CheckoutModuleHooks'
export type { CheckoutStackParamList } from './routes'
export {
  checkoutStore,
  clearCheckoutIntentId,
  markCheckoutIntentConsumed,
  setCheckoutIntentId,
} from './state/checkoutStore'
