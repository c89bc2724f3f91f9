import { WaitingStep } from '@kuvo/shared-feature-orchestrator-flow'

/** While it isn't known yet which step shows. */
export const LoadingFallback = () => <WaitingStep />
