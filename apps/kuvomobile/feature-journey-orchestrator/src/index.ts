// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { createOrchestratorJourneyScreens } from './createOrchestratorJourneyScreens'
export { CheckoutIntentCheckerBottomSheet } from './intent/CheckoutIntentCheckerBottomSheet'
export { CheckoutIntentOffer } from './intent/CheckoutIntentOffer'
export { useCheckoutIntent } from './intent/useCheckoutIntent'
export { useAdvanceOutcome, usePurchaseOutcome } from './usePurchaseOutcome'
