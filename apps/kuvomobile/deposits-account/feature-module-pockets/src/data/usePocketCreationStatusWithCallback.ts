import { useEffect, useEffectEvent, useState } from 'react'
import { usePocket } from './queries'
import { mapTransactionStatusToPocketStatus, POLL_INTERVAL_MS, type PocketCreationStatus } from './statuses'
import { useTransactionDetailUntilFinalized } from './useTransactionDetailUntilFinalized'

interface Creation {
  pocketId: string
  /** Whose transaction it is. */
  accountId: string
  /** Of the first money; empty without any. */
  transactionId: string
  onStatusChange: (status: PocketCreationStatus) => void
}

/** Waits until a new pocket is there, then for its first money. */
export function usePocketCreationStatusWithCallback({ pocketId, accountId, transactionId, onStatusChange }: Creation) {
  const [currentStatus, setCurrentStatus] = useState<PocketCreationStatus>()
  const [isPocketCreated, setIsPocketCreated] = useState(false)
  const pocket = usePocket({ pocketId, refetchInterval: isPocketCreated ? false : POLL_INTERVAL_MS }).data ?? null
  const transaction = useTransactionDetailUntilFinalized({
    transactionId,
    accountId,
    refetchInterval: isPocketCreated && POLL_INTERVAL_MS,
  }).data

  const report = useEffectEvent((status: PocketCreationStatus) => {
    setCurrentStatus(status)
    onStatusChange(status)
  })

  const isThere = Boolean(pocket)
  useEffect(() => {
    if (!isThere) return
    setIsPocketCreated(true)
    report('pocket-created-successfully')
  }, [isThere])

  useEffect(() => {
    if (isPocketCreated && !transactionId) report('pocket-creation-process-finished')
  }, [isPocketCreated, transactionId])

  const status = transaction?.getTransactionDetail?.summary.status
  useEffect(() => {
    if (isPocketCreated && transactionId && status) report(mapTransactionStatusToPocketStatus(status))
  }, [isPocketCreated, transactionId, status])

  return {
    currentStatus,
    isPocketCreated,
    transactionData: transaction,
    pocketData: isPocketCreated ? pocket : null,
  }
}
