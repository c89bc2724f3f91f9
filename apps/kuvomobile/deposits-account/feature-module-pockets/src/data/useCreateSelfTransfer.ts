import { useApolloClient } from '@kuvo/data-access-graphql'
import type { DepositsCreateInternalTransferInput } from '@kuvo/shared-bff-util-documents'
import { type TransferOrder, useSendOnce } from '@kuvo/shared-feature-deposits-account'
import { useMutation } from '@tanstack/react-query'
import { Adapters } from './adapters'
import { orRefused } from './refusals'

/** Moves money between the account and a pocket: once, however often somebody presses or an answer gets lost. */
export function useCreateSelfTransfer() {
  const gqlClient = useApolloClient()
  const sendOnce = useSendOnce<DepositsCreateInternalTransferInput>(async (input, idempotencyKey) => {
    const { transactionId } = orRefused(await Adapters.createSelfTransfer(gqlClient, { input, idempotencyKey }))
    return transactionId ?? idempotencyKey
  })
  return useMutation({
    mutationFn: (order: TransferOrder<DepositsCreateInternalTransferInput>) => sendOnce(order),
  })
}
