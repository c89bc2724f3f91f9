import { createContext, type PropsWithChildren, useState } from 'react'

export const TraceIdContext = createContext({ traceId: '', setTraceId: (_traceId: string) => {} })

/** One id for a stretch of use, which ties its requests to its recording. */
export function TraceIdSessionProvider({ children }: PropsWithChildren) {
  const [traceId, setTraceId] = useState<string>(() => crypto.randomUUID())
  return <TraceIdContext value={{ traceId, setTraceId }}>{children}</TraceIdContext>
}
