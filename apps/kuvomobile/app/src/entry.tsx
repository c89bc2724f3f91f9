import './platform/random'
import './scriptStart'
import './platform/pluralRules'
import { registerRootComponent } from 'expo'
import { AppWithErrorBoundary } from './AppWithErrorBoundary'

try {
  console.log('[main] Registering root component: App with ErrorBoundary')
  registerRootComponent(AppWithErrorBoundary)
  console.log('[main] Successfully registered root component')
} catch (error) {
  console.error('[main] Failed to register root component: ', error)
}
