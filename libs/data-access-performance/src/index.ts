export { AppPerformance } from './AppPerformance'
export { createPerformanceNavigationCallbacks } from './createPerformanceNavigationCallbacks'
export { DeferredRender } from './DeferredRender'
export { PerformanceAnalyticsService } from './PerformanceAnalyticsService'
export { PerformanceTracker, PerformanceTrackerProvider } from './PerformanceTracker'
export {
  DEFAULT_PERFORMANCE_CONFIG,
  type PerformanceConfig,
  type PerformanceEvent,
  PerformanceEventName,
} from './performanceEvents'
export { ScreenPerformanceTracker } from './ScreenPerformanceTracker'
export { useTrackBoot } from './trackers/useTrackBoot'
export { useTrackFPS } from './trackers/useTrackFPS'
export { useTrackRerenders } from './trackers/useTrackRerenders'
export { useTrackTTI } from './trackers/useTrackTTI'
