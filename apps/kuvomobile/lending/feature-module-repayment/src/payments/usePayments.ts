import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { lendingSlice, useAppDispatch } from '@kuvo/shared-feature-lending'
import type { AuthState } from '@kuvo/shared-state'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useStore } from 'react-redux'
import { usePayments as usePaymentsData } from './data/payments'

/** Loads a client's payments into the store each time that the screen is opened or left. */
export function usePayments(isClient: boolean) {
  const { getPayments } = usePaymentsData()
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const store = useStore<{ auth: AuthState }>()
  const newest = useRef(0)
  const [loading, setLoading] = useState(false)
  const [error, setError] = useState<unknown>()

  async function load() {
    const load = ++newest.current
    const { id } = store.getState().auth
    // Neither an old answer counts, nor one that comes after a logout.
    const isWanted = () => load === newest.current && id === store.getState().auth.id
    setLoading(true)
    try {
      const payments = isClient ? await getPayments() : []
      if (!payments) throw new Error('The client has no payments record')
      if (!isWanted()) return
      dispatch(lendingSlice.actions.updatePayments(payments))
      setError(undefined)
    } catch (failure) {
      setError(failure)
      AppSessionMonitor.captureException(failure)
    } finally {
      setLoading(false)
    }
  }

  const reload = useEffectEvent(load)
  // Each change of the focus is a moment to load anew.
  useEffect(() => void reload(), [isClient, isFocused])

  return { loading, error, reload: load }
}
