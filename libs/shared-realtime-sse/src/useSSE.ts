import { useEffect, useRef, useState, useSyncExternalStore } from 'react'
import { createConnection, type SSEOptions } from './createConnection'

/** Hears what happens in a process that the server leads, for as long as the component is there. */
export function useSSE(options: SSEOptions) {
  const { processId } = options
  const latest = useRef(options)
  const [connection] = useState(() => createConnection(() => latest.current, options.lastEventId))
  const state = useSyncExternalStore(connection.observe, connection.getState)

  useEffect(() => {
    latest.current = options
  })
  // Another process has another stream.
  useEffect(() => {
    connection.connect()
    return () => connection.reset()
  }, [connection, processId])

  const { connect, reconnect, close, reset } = connection
  return { ...state, connect, reconnect, close, reset }
}
