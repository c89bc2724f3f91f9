import { TransactionNodeType } from '@kuvo/shared-bff-util-documents'
import { isOver, useOpenSavings, useTransactionDetailV2 } from '@kuvo/shared-feature-deposits-account'
import { useDepositsAccount } from '@kuvo/shared-state'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { FeatureModuleDepositsAccountRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent, useRef } from 'react'
import type { HostInstance } from 'react-native'
import { useEndDeposit } from '../../data/useEndDeposit'
import { useFollowDeposit } from '../../data/useFollowDeposit'
import { useCashInContext } from '../../flow/CashInContext'

/** A page that says "on its way" turns by itself when the money is there. */
const ON_THE_RESULT = {
  everyMs: timeToMilliseconds(5, TIME_UNIT.second),
  forMs: timeToMilliseconds(2, TIME_UNIT.minute),
}

export function useCashInFeedback() {
  const { pseReturnCode, transactionId = '' } = useCashInContext()
  const { accountId } = useDepositsAccount()
  const data = useFollowDeposit(transactionId, ON_THE_RESULT)
  const { data: transaction } = useTransactionDetailV2({ input: { accountId, transactionId } })
  const { handleWhatsappContactCF } = useContactSupport()
  const navigation = useKuvoNavigation()
  const handleExit = useOpenSavings()
  const viewShotRef = useRef<HostInstance>(null)
  const state = pseReturnCode ?? data?.summary.status

  const end = useEffectEvent(useEndDeposit())
  useEffect(() => {
    if (transactionId && isOver(state)) void end(transactionId)
  }, [transactionId, state])

  function handleDetails() {
    if (!transactionId) return handleExit()
    // In the flow's place: whoever comes back from there is done with it.
    navigation.getParent<typeof navigation>()?.replace(FeatureModuleDepositsAccountRoutes.TRANSACTION_DETAILS, {
      transactionId,
      accountId,
      transactionType: TransactionNodeType.PseDepositIn,
    })
  }
  return {
    data,
    transaction,
    viewShotRef,
    state,
    handleDetails,
    handleExit,
    handleContactSupport: () => handleWhatsappContactCF(),
  }
}
