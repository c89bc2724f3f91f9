import { DepositsModuleHooks } from '@kuvo/feature-module-account-information'

/** Who hides amounts on one page of the savings hides them on all. */
export function useAmountVisibility<Amount extends object>(
  formatted?: Amount | null,
  options?: { maskingCharacter?: string },
) {
  const visibility = DepositsModuleHooks.useAmountVisibility(formatted, options)
  return { ...visibility, toggleMasking: () => visibility.setMasking(!visibility.isMasked) }
}
