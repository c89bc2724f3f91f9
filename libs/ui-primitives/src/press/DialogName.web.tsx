import { type ReactNode, useEffect, useRef } from 'react'

/** Stands in a dialog and calls it by its heading, or else by its first text: a browser's reader says that on entering. */
export function DialogName({ content }: { content: ReactNode }) {
  const place = useRef<HTMLSpanElement>(null)
  // Other content has another heading.
  useEffect(() => {
    const dialog = place.current?.closest('[aria-modal]')
    const title = dialog?.querySelector('[role="heading"]') ?? dialog?.querySelector('[dir="auto"]')
    if (title?.textContent) dialog?.setAttribute('aria-label', title.textContent)
  }, [content])
  return <span ref={place} hidden />
}
