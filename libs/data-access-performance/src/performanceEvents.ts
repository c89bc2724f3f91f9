export const PerformanceEventName = {
  APP_BOOT_COMPLETED: 'APP_BOOT_COMPLETED',
  FRAME_DROP_DETECTED: 'FRAME_DROP_DETECTED',
  EXCESSIVE_RERENDERS_DETECTED: 'EXCESSIVE_RERENDERS_DETECTED',
  COMPONENT_INTERACTIVENESS_READY: 'COMPONENT_INTERACTIVENESS_READY',
} as const
export type PerformanceEventName = keyof typeof PerformanceEventName

export type PerformanceEvent = { name: PerformanceEventName; properties: Record<string, string | number> }

export type PerformanceConfig = {
  minColdBootMs: number
  maxColdBootMs: number
  maxWarmBootMs: number
  maxTTIMs: number
}

/** Measures outside these limits tell of a stopped clock or a phone put away, not of the app. */
export const DEFAULT_PERFORMANCE_CONFIG: PerformanceConfig = {
  minColdBootMs: 100,
  maxColdBootMs: 60_000,
  maxWarmBootMs: 10_000,
  maxTTIMs: 30_000,
}

export const twoDecimals = (value: number) => Math.round(value * 100) / 100

export const now = () => performance.now()
