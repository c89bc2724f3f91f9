type Handler = (payload: unknown, name: string) => void

const handlers = new Map<string, Set<Handler>>()

/** Tells features that don't know each other what happened. Whoever isn't listening at that moment never hears of it. */
export const EventBusManager = {
  emit(name: string, payload?: unknown) {
    for (const handler of [...(handlers.get(name) ?? [])]) handler(payload, name)
  },

  /** Gives back how to stop listening. */
  listen(names: string | readonly string[], handler: Handler) {
    const all = [names].flat()
    for (const name of all) handlers.set(name, (handlers.get(name) ?? new Set()).add(handler))
    return () => {
      for (const name of all) handlers.get(name)?.delete(handler)
    }
  },
}
