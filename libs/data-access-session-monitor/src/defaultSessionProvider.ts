import type { SessionMonitor } from './types'

export const defaultSessionProvider: SessionMonitor = {
  initRecord() {},
  identify() {},
  reduxMiddleware: () => () => (next) => (action) => next(action),
  setProperties() {},
  captureException() {},
  captureMessage() {},
  track() {},
}
