import { GraphQLException, useApolloClient, useIdempotencyKey } from '@kuvo/data-access-graphql'
import type { CreateTopUpPaymentInput } from '@kuvo/shared-bff-util-documents'
import { useMutation } from '@tanstack/react-query'
import { TopUpPaymentStatus } from './enumerations'
import { findOperation, noteOf, noteOwner, type OpenTopUp, TOP_UP, type TopUpNote } from './openTopUps'
import { createTopUpPayment, getBillTopUpOperation } from './topUps'
import { useRefreshTopUps } from './useRefreshTopUps'

/** Nothing was sent: the same top-up was asked for a moment ago. */
export class SameTopUpError extends Error {
  override name = 'SameTopUpError'

  constructor(
    readonly earlier: OpenTopUp,
    readonly hasArrived: boolean,
  ) {
    super('The same top-up was asked for before')
  }
}

interface TopUpOrder extends CreateTopUpPaymentInput {
  /** The person knows of the earlier one, and wants both. */
  isAnother?: boolean
}

/** Pays a top-up with the credit line: once, however often somebody presses or an answer gets lost. */
export function useCreateTopUpPayment() {
  const gqlClient = useApolloClient()
  const refresh = useRefreshTopUps()
  const { send, find, settle } = useIdempotencyKey<CreateTopUpPaymentInput, TopUpNote>(TOP_UP, {
    endsLater: true,
    remember: noteOf,
  })

  /** Whoever can't be asked has not said that it failed. */
  const statusOf = (operationId: string) =>
    getBillTopUpOperation(gqlClient, operationId).then(
      (operation) => operation?.status,
      () => undefined,
    )

  async function pay({ isAnother = false, ...input }: TopUpOrder) {
    const earlier = await find(input)
    if (earlier?.reference) {
      const status = await statusOf(earlier.reference)
      const hasArrived = status === TopUpPaymentStatus.CONFIRMED
      const hasFailed = status === TopUpPaymentStatus.FAILED
      if (!isAnother && !hasFailed) throw new SameTopUpError(earlier, hasArrived)
      if (hasArrived || hasFailed) await settle(earlier)
    }
    return send(input, (idempotencyKey) => place(input, idempotencyKey), { isAnother, isPatient: true })
  }

  /** Whatever goes wrong from here on, the money may be gone: nobody may hear that it isn't. */
  async function place(input: CreateTopUpPaymentInput, idempotencyKey: string) {
    const payment = await createTopUpPayment(gqlClient, input, idempotencyKey)
    const operationId = payment.operationId ?? (await operationOf(input).catch(() => undefined))
    // Without it nobody can ask how the top-up ends: it isn't known whether there is one.
    if (!operationId) throw new GraphQLException('The top-up has no operation')
    noteOwner(operationId, idempotencyKey)
    return { ...payment, operationId, reference: operationId }
  }

  async function operationOf(input: CreateTopUpPaymentInput) {
    const topUp = await find(input)
    return topUp && findOperation(gqlClient, topUp)
  }

  // Also after a lost answer the money may be gone.
  return useMutation({ mutationFn: pay, onSettled: refresh })
}
