import type { RecordedRequest } from '../requestSanitizer'

export type RecorderOptions = {
  network: {
    requestSanitizer: (request: RecordedRequest) => RecordedRequest
    responseSanitizer: (response: RecordedRequest) => RecordedRequest
  }
  console: { isEnabled: { info: boolean }; shouldAggregateConsoleErrors: boolean }
  /** Views with these tags are masked in pictures of the screen. */
  redactionTags: string[]
}

export type Entry = { type: string; [detail: string]: unknown }
export type Record = (entry: Entry) => void
