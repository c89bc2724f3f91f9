// What the journey shows, read at its first visit.
export { NonExistingError } from './errors/NonExistingError'
export { SessionExpired } from './errors/SessionExpired'
export { OrchestratorMainWithProvider } from './main/OrchestratorMainWithProvider'
