/**
 * Names the ways an update may reach a person, the events tracked on the way and the colours of a
 * gradient. A mode travels in the config, and through the error table it picks the event that a
 * failure is tracked under.
 */
export type OtaMode = 'silent' | 'soft' | 'blocking'
export type OtaConfig = { version: string; mode: OtaMode }

/**
 * Stands in when the hook is called without a config.
 */
export const OTA_DEFAULT_CONFIG: OtaConfig = { version: '1.0.0', mode: 'soft' }

/** The longest that a blocking update may hold the app. */
export const BLOCKING_TIMEOUT_MS = 10_000

/**
 * Each value repeats its key, so a type made from the keys fits the values too.
 */
export const TRACK_EVENTS = {
  OTA_UPDATE_CHECK_STARTED: 'OTA_UPDATE_CHECK_STARTED',
  OTA_UPDATE_AVAILABLE: 'OTA_UPDATE_AVAILABLE',
  OTA_UPDATE_DOWNLOAD_STARTED: 'OTA_UPDATE_DOWNLOAD_STARTED',
  OTA_UPDATE_DOWNLOAD_COMPLETED: 'OTA_UPDATE_DOWNLOAD_COMPLETED',
  OTA_UPDATE_APPLIED: 'OTA_UPDATE_APPLIED',
  OTA_UPDATE_ROLLBACK: 'OTA_UPDATE_ROLLBACK',
  OTA_UPDATE_SILENT_ERROR: 'OTA_UPDATE_SILENT_ERROR',
  OTA_UPDATE_SOFT_ERROR: 'OTA_UPDATE_SOFT_ERROR',
  OTA_UPDATE_BLOCKING_ERROR: 'OTA_UPDATE_BLOCKING_ERROR',
} as const
export type TrackEvent = keyof typeof TRACK_EVENTS

/**
 * A mode without an error event here doesn't compile.
 */
export const ERROR_EVENTS = {
  silent: TRACK_EVENTS.OTA_UPDATE_SILENT_ERROR,
  soft: TRACK_EVENTS.OTA_UPDATE_SOFT_ERROR,
  blocking: TRACK_EVENTS.OTA_UPDATE_BLOCKING_ERROR,
} satisfies Record<OtaMode, TrackEvent>

/**
 * Colour and location pair up by index, so both lists need the same length.
 */
export const GRADIENT_COLORS = ['#5ED9D7', '#A6C8FB', '#EF766A', '#FFBB24'] as const
export const GRADIENT_LOCATIONS = [0, 0.33, 0.66, 1] as const
