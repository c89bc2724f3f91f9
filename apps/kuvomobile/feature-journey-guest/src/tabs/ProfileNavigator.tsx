/*
 * Wraps the lazily loaded profile in performance trackers under one name. Times go two ways:
 * `trackPerformance` sends them to the session monitor, and `onFinish` to analytics.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { PerformanceTracker, PerformanceTrackerProvider, ScreenPerformanceTracker } from '@kuvo/data-access-performance'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { FeatureProfileRoutes, lazyScreen } from '@kuvo/util-navigation'

/**
 * The string must match the export's name in the imported module; rename both together.
 */
const Profile = lazyScreen(() => import('../profile/Profile'), 'Profile')

const NAME = FeatureProfileRoutes.FEATURE_MODULE_PROFILE_MAIN

/**
 * The name and the time travel as properties of the event.
 */
const trackPerformance = (name: string, eventName: string, timeToCompletion: number) =>
  AppSessionMonitor.track(eventName, { name, timeToCompletion })

export const ProfileNavigator = () => (
  <ScreenPerformanceTracker name={NAME}>
    <PerformanceTrackerProvider trackPerformance={trackPerformance}>
      <PerformanceTracker
        name={NAME}
        onFinish={(screenName, timeToCompletion) => ampli.componentFinishRender({ screenName, timeToCompletion })}
      >
        <Profile />
      </PerformanceTracker>
    </PerformanceTrackerProvider>
  </ScreenPerformanceTracker>
)
