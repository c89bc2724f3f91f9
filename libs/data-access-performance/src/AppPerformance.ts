import { now } from './performanceEvents'
import { sendReport } from './sendReport'

export const AppPerformance = {
  /** Measures how long a person stays on a screen. */
  async startScreenTrace(screenName: string) {
    const startedAt = now()
    return {
      async stop() {
        sendReport({ trace: screenName, duration_ms: Math.round(now() - startedAt) })
      },
    }
  },
}
