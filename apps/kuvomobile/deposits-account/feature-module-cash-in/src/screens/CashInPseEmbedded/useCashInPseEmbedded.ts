import { cashFlowCacheKeys } from '@kuvo/shared-query-cache-keys'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { Installation } from '@kuvo/util-environment'
import { FeatureModuleCashFlowCashInRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { openURLExternally } from '@kuvo/utils'
import { useMutationState } from '@tanstack/react-query'
import { useEffect, useRef, useState } from 'react'
import { useFollowDeposit } from '../../data/useFollowDeposit'
import type { PseDeposit } from '../../data/useInitiatePseDeposit'
import { useCashInContext } from '../../flow/CashInContext'

const LONGEST_COVER_MS = timeToMilliseconds(5, TIME_UNIT.second)

/** Whoever is busy at the bank isn't idle: without a question now and then a secure session ends in mid-payment. */
const AT_THE_BANK = {
  everyMs: timeToMilliseconds(20, TIME_UNIT.second),
  forMs: timeToMilliseconds(15, TIME_UNIT.minute),
}

/** Whatever the bank adds to the address. */
const isReturn = (address: string) => address.split(/[?#]/)[0] === Installation.PSE_CALLBACK_URL

export function useCashInPseEmbedded() {
  const { transactionId = '' } = useCashInContext()
  const started = useMutationState({
    filters: { mutationKey: cashFlowCacheKeys.initiatePseDeposit.all(), status: 'success' },
    select: ({ state }) => state.data as PseDeposit,
  })
  const page = started.findLast((deposit) => deposit.transactionId === transactionId)?.pseRedirectUrl
  // The cache may forget the answer while somebody is still at the bank.
  const [uri, setUri] = useState(page)
  if (!uri && page) setUri(page)
  const [isLoading, setIsLoading] = useState(true)
  const navigation = useKuvoNavigation()
  const hasLeft = useRef(false)
  useFollowDeposit(transactionId, AT_THE_BANK)
  useEffect(() => {
    const timer = setTimeout(() => setIsLoading(false), LONGEST_COVER_MS)
    return () => clearTimeout(timer)
  }, [])

  function handleLeave() {
    // A bank's page may arrive at its end twice.
    if (hasLeft.current) return
    hasLeft.current = true
    navigation.replace(Routes.CASH_IN_LOADING, { reference: transactionId })
  }
  return {
    uri,
    isLoading,
    handleFinishLoading: () => setIsLoading(false),
    handleNavigationStateChange: (address: string) => {
      if (isReturn(address)) handleLeave()
    },
    handleLinkElsewhere: (address: string) => (isReturn(address) ? handleLeave() : void openURLExternally(address)),
    handleLeave,
  }
}
