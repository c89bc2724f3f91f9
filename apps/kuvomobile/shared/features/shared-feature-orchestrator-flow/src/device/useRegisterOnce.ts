import { useEffect, useEffectEvent, useRef } from 'react'

/** Tells a process of the phone as soon as the step shows: once, also when React runs its effects twice. */
export function useRegisterOnce(processId: string, register: () => void) {
  const registered = useRef('')
  const tell = useEffectEvent(register)
  useEffect(() => {
    if (!processId || registered.current === processId) return
    registered.current = processId
    tell()
  }, [processId])
}
