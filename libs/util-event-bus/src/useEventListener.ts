import { useEffect, useEffectEvent } from 'react'
import { EventBusManager } from './EventBusManager'

/** Hears one or several events for as long as the component is there. */
export function useEventListener(names: string | readonly string[], handler: (payload: unknown, name: string) => void) {
  const hear = useEffectEvent(handler)
  const key = [names].flat().join('\n')
  useEffect(() => EventBusManager.listen(key.split('\n'), (payload, name) => hear(payload, name)), [key])
}
