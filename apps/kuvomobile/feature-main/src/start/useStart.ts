import { restoreSession } from '@kuvo/feature-module-auth'
import { useEffect, useState } from 'react'
import { useAppDispatch } from '../useAppDispatch'
import { prepare } from './prepare'

let prepared: Promise<void> | undefined

/** Finds out who is there. Without a connection that stays open, and `retry` asks again. */
export function useStart() {
  const dispatch = useAppDispatch()
  const [attempt, setAttempt] = useState(0)
  const [isUnreachable, setUnreachable] = useState(false)

  useEffect(() => {
    prepared ??= prepare()
    prepared.then(() => dispatch(restoreSession())).then((outcome) => setUnreachable(outcome === 'unreachable'))
  }, [dispatch, attempt])

  return { isUnreachable, retry: () => setAttempt((count) => count + 1) }
}
