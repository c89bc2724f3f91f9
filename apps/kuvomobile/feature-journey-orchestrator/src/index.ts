// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { createOrchestratorJourneyScreens } from './createOrchestratorJourneyScreens'
export { usePurchaseOutcome } from './usePurchaseOutcome'
