import { createContext, type PropsWithChildren, useState } from 'react'
import { v4 } from 'uuid'

export const TraceIdContext = createContext({ traceId: '', setTraceId: (_traceId: string) => {} })

/** One id for a stretch of use, which ties its requests to its recording. */
export function TraceIdSessionProvider({ children }: PropsWithChildren) {
  const [traceId, setTraceId] = useState(() => v4())
  return <TraceIdContext value={{ traceId, setTraceId }}>{children}</TraceIdContext>
}
