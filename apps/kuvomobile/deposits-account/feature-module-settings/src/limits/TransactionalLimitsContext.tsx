import { formatCurrency } from '@kuvo/currency-util-format'
import { currentSession, keepOpen } from '@kuvo/data-access-graphql'
import { useDepositsAccount } from '@kuvo/shared-state'
import { type ReactNode, useState } from 'react'
import type { LimitsRequest } from '../data-access/adapters'
import { Hooks } from '../hooks/Hooks'
import { screenContext } from '../screenContext'
import { getDefaultValues, type Limits } from './limitsForm'
import { LIMITS_REQUEST, type LimitsNote } from './useLimitsOutcome'

interface NewLimits extends Partial<Limits> {
  requestId?: string
}

function useTransactionalLimits() {
  const { accountId } = useDepositsAccount()
  const [newLimits, setNewLimits] = useState<NewLimits>({})
  const { mutateAsync, isPending, error } = Hooks.useUpdateAccountLimits()

  async function submitNewTransactionalLimits() {
    const limits = getDefaultValues(undefined, newLimits)
    const owner = currentSession()
    const { createTransactionSettingsLimitsRequest: created } = await mutateAsync({ accountId, ...limits })
    setNewLimits({ ...limits, requestId: created.requestId })
    void keepOpen<LimitsNote>(LIMITS_REQUEST, created.requestId, { accountId }, owner).catch(() => {})
  }

  // Whoever waits for the request and whoever shows its end find it under the same name.
  const request: LimitsRequest = { transactionId: newLimits.requestId ?? '', accountId }
  return {
    newLimits,
    request,
    actions: { setNewLimits, submitNewTransactionalLimits, numberToCurrency: formatCurrency },
    status: { isSending: isPending, error },
  }
}

const { Context, useScreenContext: useTransactionalLimitsContext } =
  screenContext<ReturnType<typeof useTransactionalLimits>>('TransactionalLimits')

export { useTransactionalLimitsContext }

/** What was entered lives as long as somebody stays with their limits. */
export const TransactionalLimitsProvider = ({ children }: { children: ReactNode }) => (
  <Context value={useTransactionalLimits()}>{children}</Context>
)
