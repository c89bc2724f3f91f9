import { type GqlClient, useApolloClient } from '@kuvo/data-access-graphql'
import type {
  DepositsCreateAchTransferInput,
  DepositsCreateBreBTransferInput,
  DepositsCreateInternalTransferInput,
} from '@kuvo/shared-bff-util-documents'
import { type TransferOrder, useSendOnce } from '@kuvo/shared-feature-deposits-account'
import { cashFlowCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useMutation } from '@tanstack/react-query'
import { Adapters } from '../data-access/adapters'

const { createAchTransfer, createBreBTransfer, createInternalTransfer } = cashFlowCacheKeys

/** A transfer that is sent once, however often somebody swipes or an answer gets lost. Its answer says what to ask by. */
const transferBy = <Input extends { amount: number }>(
  mutationKey: () => readonly unknown[],
  create: (order: { gqlClient: GqlClient; input: Input; idempotencyKey: string }) => Promise<string>,
) =>
  function useCreateTransfer() {
    const gqlClient = useApolloClient()
    const sendOnce = useSendOnce<Input>((input, idempotencyKey) => create({ gqlClient, input, idempotencyKey }))
    return useMutation({ mutationKey: mutationKey(), mutationFn: (order: TransferOrder<Input>) => sendOnce(order) })
  }

export const useCreateInternalTransfer = transferBy<DepositsCreateInternalTransferInput>(
  createInternalTransfer.all,
  async (order) => (await Adapters.createInternalTransfer(order)).createInternalTransfer.transactionId,
)

export const useCreateAchTransfer = transferBy<DepositsCreateAchTransferInput>(
  createAchTransfer.all,
  async (order) => (await Adapters.createAchTransfer(order)).createAchTransfer.id,
)

export const useCreateBreBTransfer = transferBy<DepositsCreateBreBTransferInput>(
  createBreBTransfer.all,
  async (order) => (await Adapters.createBreBTransferAdapter(order)).createBreBTransfer.transactionId,
)
