export type Properties = Record<string, unknown>

/** `tags` are short texts to search by; `extra` holds the failed call's details. */
export type ReportContext = { tags?: Properties; extra?: Properties }

/** Fits the app store's middleware without needing its library. */
export type StoreMiddleware = (store: unknown) => (next: (action: unknown) => unknown) => (action: unknown) => unknown

export interface SessionMonitor {
  initRecord(applicationId: string): void
  /** The empty text stands for nobody. */
  identify(userId: string): void
  reduxMiddleware(options?: MiddlewareOptions): StoreMiddleware
  setProperties(properties: Properties): void
  captureException(error: unknown, context?: ReportContext): void
  captureMessage(message: string, context?: ReportContext): void
  track(event: string, properties?: Properties): void
}

export type MiddlewareOptions = {
  /** Gives the action as it is to be recorded, or null to leave it out. */
  actionSanitizer?: (action: { type: string }) => { type: string } | null
}
