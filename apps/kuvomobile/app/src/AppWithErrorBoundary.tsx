import { App } from './App'
import { AppErrorBoundary } from './AppErrorBoundary'

export const AppWithErrorBoundary = () => (
  <AppErrorBoundary>
    <App />
  </AppErrorBoundary>
)
