import { isOver } from '@kuvo/shared-feature-deposits-account'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { FeatureModuleCashFlowCashInRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent, useState } from 'react'
import { Hooks } from '../../data/Hooks'
import { useCashInContext } from '../../flow/CashInContext'

/** Asks how the deposit stands, and leads to its result when that is known, or after a quarter of a minute. */
export function useCashInLoading() {
  const { form, transactionId = '' } = useCashInContext()
  const navigation = useKuvoNavigation()
  const [isPolling, setIsPolling] = useState(false)
  const status = Hooks.useGetDepositStatus({ transactionId }, isPolling).data?.summary.status
  // The result takes the place of the wait, which is over with it.
  const leave = useEffectEvent(() => navigation.replace(Routes.CASH_IN_FEEDBACK, { reference: transactionId }))
  useEffect(() => {
    const begin = setTimeout(() => setIsPolling(true), timeToMilliseconds(3, TIME_UNIT.second))
    const end = setTimeout(() => leave(), timeToMilliseconds(15, TIME_UNIT.second))
    return () => {
      clearTimeout(begin)
      clearTimeout(end)
    }
  }, [])
  const isDecided = isPolling && isOver(status)
  useEffect(() => {
    if (isDecided) leave()
  }, [isDecided])
  return { form }
}
