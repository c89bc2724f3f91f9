export const AppSessionMonitorProvider = { DEFAULT: 'DEFAULT', LOGROCKET: 'LOGROCKET' } as const
export type AppSessionMonitorProvider = keyof typeof AppSessionMonitorProvider

export const SESSION_EVENTS = {
  APP_FLYER_CLIENT_ID: 'APP_FLYER_CLIENT_ID',
  APP_FLYER_DEVICE_ENABLED: 'APP_FLYER_DEVICE_ENABLED',
} as const
