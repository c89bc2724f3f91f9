export const delay = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms))

/** Fails when the time runs out first. The operation itself goes on. */
export function withTimeout<Result>(operation: Promise<Result>, ms: number) {
  let timer: ReturnType<typeof setTimeout>
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`Timeout: no result within ${ms} ms`)), ms)
  })
  return Promise.race([operation, timeout]).finally(() => clearTimeout(timer))
}

/** Calls back once nothing more urgent is to be done, within a second at the latest; gives the way to call it off. */
export function whenIdle(callback: () => void) {
  // Not every browser can tell.
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(callback)
    return () => clearTimeout(timer)
  }
  const request = requestIdleCallback(callback, { timeout: 1000 })
  return () => cancelIdleCallback(request)
}
