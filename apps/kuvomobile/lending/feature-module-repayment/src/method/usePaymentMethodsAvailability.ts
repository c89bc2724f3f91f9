import { SERVICING_FEATURE_TOGGLES, useToggleInstance } from '@kuvo/data-access-feature-toggle'
import { AvailabilityStatuses, PaymentMethods } from '../constants'

export interface FinancialInstitutionStatus {
  financialInstitutionCode: string
  status: AvailabilityStatuses
}

interface MethodAvailability {
  paymentMethodName: PaymentMethods
  status?: AvailabilityStatuses
  /** Of single banks; read for bank transfers alone. */
  financialInstitutionsStatus?: FinancialInstitutionStatus[]
}

const usual: MethodAvailability[] = Object.values(PaymentMethods).map((paymentMethodName) => ({
  paymentMethodName,
  status: AvailabilityStatuses.AVAILABLE,
}))

/** What the company says of each way to pay, and of the banks. */
export function usePaymentMethodsAvailability() {
  const configuration = useToggleInstance().getToggleWithConfig<MethodAvailability[] | null>(
    SERVICING_FEATURE_TOGGLES.PAYMENT_METHODS_AVAILABILITY,
    usual,
  )
  const find = (method?: PaymentMethods) =>
    Array.isArray(configuration)
      ? configuration.find(({ paymentMethodName }) => paymentMethodName === method)
      : undefined
  return {
    getPaymentMethodAvailability: (method?: PaymentMethods): AvailabilityStatuses =>
      find(method)?.status || AvailabilityStatuses.AVAILABLE,
    getFinancialInstitutionsAvailability: (): FinancialInstitutionStatus[] =>
      find(PaymentMethods.PSE)?.financialInstitutionsStatus ?? [],
  }
}
