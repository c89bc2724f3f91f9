import { useEffect, useEffectEvent, useState } from 'react'

/** What `read` answers, asked again every second: most of what developers watch has no event of its own. */
export function useLatest<Value>(read: () => Value | Promise<Value>) {
  const [latest, setLatest] = useState<Value>()
  const refresh = async () => {
    const value = await read()
    setLatest((known) => (JSON.stringify(known) === JSON.stringify(value) ? known : value))
  }
  const ask = useEffectEvent(refresh)
  useEffect(() => {
    ask()
    const timer = setInterval(() => ask(), 1000)
    return () => clearInterval(timer)
  }, [])
  return { latest, refresh }
}
