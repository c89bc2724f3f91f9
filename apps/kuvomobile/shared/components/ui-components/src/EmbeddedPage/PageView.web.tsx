import { Installation } from '@kuvo/util-environment'
import { useEffect, useImperativeHandle, useRef } from 'react'
import type { PageViewProps } from './PageView'

/** Longer than a page's message takes to get here after it was shown. */
const grace = 1000

/**
 * A locked-up frame. A browser tells nobody what happens inside it, so the sandbox's pages say it themselves:
 * `{ arrived }` with their address, `{ wanted }` with a link to another site.
 */
export function PageView({
  ref,
  onHistoryChange,
  uri,
  follow,
  onArrive,
  onLoad,
  onFail,
  scrollEnabled = true,
}: PageViewProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const hasArrived = useRef(false)
  const patience = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(patience.current), [])

  // The frame's own history can't be reached from here.
  const visited = useRef<string[]>([])
  useImperativeHandle(ref, () => ({
    goBack() {
      visited.current.pop()
      const last = visited.current.pop()
      if (last && frame.current) frame.current.src = last
    },
  }))

  useEffect(() => {
    function hear({ source, data }: MessageEvent) {
      if (!source || source !== frame.current?.contentWindow) return
      if (typeof data?.arrived === 'string') {
        hasArrived.current = true
        visited.current.push(data.arrived)
        onHistoryChange?.(visited.current.length > 1)
        onArrive(data.arrived)
      }
      if (typeof data?.wanted === 'string' && follow(data.wanted)) frame.current.src = data.wanted
    }
    addEventListener('message', hear)
    return () => removeEventListener('message', hear)
  }, [follow, onArrive, onHistoryChange])

  function checkArrival() {
    if (hasArrived.current || !uri.startsWith(Installation.SANDBOX_URL)) return onLoad()
    patience.current = setTimeout(() => (hasArrived.current ? onLoad() : onFail()), grace)
  }

  return (
    <iframe
      ref={frame}
      src={uri}
      title={uri}
      sandbox="allow-scripts allow-forms"
      scrolling={scrollEnabled ? undefined : 'no'}
      onLoad={checkArrival}
      style={{ flex: 1, border: 0 }}
    />
  )
}
