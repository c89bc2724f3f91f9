import { DepositsModuleHooks } from '@kuvo/feature-module-account-information'

/** An amount as it may be shown now. */
export const useAmountVisibility = <Amount extends object>(formatted?: Amount | null) =>
  DepositsModuleHooks.useAmountVisibility(formatted).formattedCurrency ?? undefined
