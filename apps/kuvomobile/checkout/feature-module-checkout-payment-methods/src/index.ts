// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { PaymentMethodsStage, PaymentMethodsStage as default } from './PaymentMethodsStage'
export { useSelectPaymentMethod } from './useSelectPaymentMethod'
