import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { Installation } from '@kuvo/util-environment'

export const SESSION_TIMEOUT_IN_MILLISECONDS = timeToMilliseconds(30, TIME_UNIT.minute)
export const KUVO_TRACE_ID_HEADER = Installation.KUVO_TRACE_ID_HEADER
