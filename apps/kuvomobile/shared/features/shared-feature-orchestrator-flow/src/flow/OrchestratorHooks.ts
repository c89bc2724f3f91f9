import { useStartOrchestratorFlow } from './useStartOrchestratorFlow'

export const OrchestratorHooks = { useStartOrchestratorFlow }
