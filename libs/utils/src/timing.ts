export const delay = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms))

/** Fails when the time runs out first. The operation itself goes on. */
export function withTimeout<Result>(operation: Promise<Result>, ms: number) {
  let timer: ReturnType<typeof setTimeout>
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`Timeout: no result within ${ms} ms`)), ms)
  })
  return Promise.race([operation, timeout]).finally(() => clearTimeout(timer))
}
