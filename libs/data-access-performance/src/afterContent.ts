import { whenIdle } from '@kuvo/utils'

/** Calls back once the next frame is drawn and the work that came with it is done; gives the way to call it off. */
export function afterContent(callback: () => void): () => void {
  let stop = () => cancelAnimationFrame(frame)
  const frame = requestAnimationFrame(() => {
    stop = whenIdle(callback)
  })
  return () => stop()
}
