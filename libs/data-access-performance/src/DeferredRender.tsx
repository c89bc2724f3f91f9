import { type ReactNode, useEffect, useState } from 'react'
import { afterContent } from './afterContent'

/** Leaves its children for after the first drawing of the screen. */
export function DeferredRender({ children, fallback = null }: { children: ReactNode; fallback?: ReactNode }) {
  const [isReady, setIsReady] = useState(false)
  useEffect(() => afterContent(() => setIsReady(true)), [])
  return isReady ? children : fallback
}
