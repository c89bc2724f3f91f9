import { useState } from 'react'

/** What was there stays while a further answer is awaited, and when it fails. */
export function useLastAnswer<Data>(data: Data | undefined) {
  const [last, setLast] = useState(data)
  if (data !== undefined && data !== last) setLast(data)
  return data ?? last
}
