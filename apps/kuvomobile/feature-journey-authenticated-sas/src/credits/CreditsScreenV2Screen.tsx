import { ampli } from '@kuvo/data-access-analytics'
import { PerformanceTracker, PerformanceTrackerProvider, ScreenPerformanceTracker } from '@kuvo/data-access-performance'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { CreditsScreen } from '@kuvo/feature-module-lending'

const NAME = 'FEATURE_JOURNEY_AUTHENTICATED_CREDITS'

const trackPerformance = (name: string, eventName: string, timeToCompletion: number) =>
  AppSessionMonitor.track(eventName, { name, timeToCompletion })

export const CreditsScreenV2Screen = () => (
  <ScreenPerformanceTracker name={NAME}>
    <PerformanceTrackerProvider trackPerformance={trackPerformance}>
      <PerformanceTracker
        name={NAME}
        onFinish={(screenName, timeToCompletion) => ampli.componentFinishRender({ screenName, timeToCompletion })}
      >
        <CreditsScreen />
      </PerformanceTracker>
    </PerformanceTrackerProvider>
  </ScreenPerformanceTracker>
)
