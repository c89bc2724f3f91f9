import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { lendingSlice } from '../state/lendingSlice'
import { useAppDispatch } from '../state/store'
import { usePayments as usePaymentsData } from './data/payments'

/** Loads a client's payments into the store each time that the screen is opened or left. */
export function usePayments(isClient: boolean) {
  const { getPayments } = usePaymentsData()
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const [loading, setLoading] = useState(false)
  const [error, setError] = useState<unknown>()

  async function load() {
    setLoading(true)
    try {
      const payments = isClient ? await getPayments() : []
      if (!payments) throw new Error('The client has no payments record')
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
