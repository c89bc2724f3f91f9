type Listener = (time: number) => void

let lastActivity: number | null = null
const listeners = new Set<Listener>()

/** Notes that a request with the user's bearer goes out: it keeps the secure session awake. */
export function markSecureSessionBackendActivity(time = Date.now()) {
  lastActivity = time
  for (const listener of listeners) listener(time)
}

export const getLastSecureSessionBackendActivity = () => lastActivity

export function subscribeSecureSessionBackendActivity(listener: Listener) {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}
