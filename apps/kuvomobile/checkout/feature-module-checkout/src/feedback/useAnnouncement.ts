import { announce } from '@kuvo/ui-kit'
import { useEffect } from 'react'

/** Toasts say their plain texts aloud; one that is drawn says its own. */
export function useAnnouncement(text: string) {
  useEffect(() => announce(text), [text])
}
