import { registerConsentsOf } from '@kuvo/feature-journey-identity'
import { restoreSession } from '@kuvo/feature-module-auth'
import { useEffect, useEffectEvent, useState } from 'react'
import { useSelector, useStore } from 'react-redux'
import type { RootState } from '../store'
import { useAppDispatch } from '../useAppDispatch'
import { prepareStart } from './prepare'

/** Nobody looks at the launch screen for longer than this; an answer that comes later still counts. */
const PATIENCE_MS = 10_000

/** Finds out who is there. Without a connection that stays open, and is asked again when the connection is back. */
export function useStart() {
  const dispatch = useAppDispatch()
  const store = useStore<RootState>()
  const isConnected = useSelector(({ main }: RootState) => main.networkStatus.isConnected)
  const [isUnreachable, setUnreachable] = useState(false)

  async function find() {
    await prepareStart()
    const patience = setTimeout(() => setUnreachable(true), PATIENCE_MS)
    const outcome = await dispatch(restoreSession())
    clearTimeout(patience)
    setUnreachable(outcome === 'unreachable')
    // What an earlier run couldn't send. What fails again stays for the next time.
    if (outcome === 'restored') registerConsentsOf(store.getState().auth.id ?? '').catch(() => {})
  }

  const begin = useEffectEvent(find)
  useEffect(() => void begin(), [])

  const goOn = useEffectEvent(() => isUnreachable && find())
  useEffect(() => {
    if (isConnected) goOn()
  }, [isConnected])

  return { isUnreachable, retry: find }
}
