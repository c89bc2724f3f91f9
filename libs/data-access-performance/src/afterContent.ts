/** Calls back once the next frame is drawn and the work that came with it is done; gives the way to call it off. */
export function afterContent(callback: () => void): () => void {
  let idle: ReturnType<typeof requestIdleCallback>
  const frame = requestAnimationFrame(() => {
    idle = requestIdleCallback(callback, { timeout: 1000 })
  })
  return () => {
    cancelAnimationFrame(frame)
    if (idle) cancelIdleCallback(idle)
  }
}
