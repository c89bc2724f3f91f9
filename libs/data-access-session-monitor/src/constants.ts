export const AppSessionMonitorProvider = { DEFAULT: 'DEFAULT', LOGROCKET: 'LOGROCKET' } as const
export type AppSessionMonitorProvider = keyof typeof AppSessionMonitorProvider

/** Spread over a view, it masks what the view shows in pictures of the screen. */
export const hiddenInRecording = { nativeID: 'hide-in-recording' } as const

export const SESSION_EVENTS = {
  APP_FLYER_CLIENT_ID: 'APP_FLYER_CLIENT_ID',
  APP_FLYER_DEVICE_ENABLED: 'APP_FLYER_DEVICE_ENABLED',
} as const
