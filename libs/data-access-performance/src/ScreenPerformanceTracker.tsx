/*
 * Traces each visit to a screen, from gaining focus until losing it or unmounting; a changed
 * `name` ends one trace and starts another.
 */
import { useFocusEffect } from '@react-navigation/native'
import { type ReactNode, useCallback } from 'react'
import { AppPerformance } from './AppPerformance'

export function ScreenPerformanceTracker({ name, children }: { name: string; children: ReactNode }) {
  useFocusEffect(
    useCallback(() => {
      const trace = AppPerformance.startScreenTrace(name)
      return () => {
        trace.then((running) => running.stop())
      }
    }, [name]),
  )
  return children
}
