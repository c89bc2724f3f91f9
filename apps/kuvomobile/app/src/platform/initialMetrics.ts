// Known before anything is measured, so that the first drawing already shows something.
export { initialWindowMetrics as initialMetrics } from 'react-native-safe-area-context'
