import { useApolloClient, useIdempotencyKey } from '@kuvo/data-access-graphql'
import {
  type InitiatePseDepositInput,
  type InitiatePseDepositMutation,
  TransactionNodeStatus,
} from '@kuvo/shared-bff-util-documents'
import { isOver, useRefreshSavings } from '@kuvo/shared-feature-deposits-account'
import { cashFlowCacheKeys } from '@kuvo/shared-query-cache-keys'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { type UseMutationOptions, useMutation } from '@tanstack/react-query'
import { Adapters } from './adapters'
import { type DepositNote, SAVINGS_DEPOSIT } from './openDeposits'
import { useEndDeposit } from './useEndDeposit'

/** Nothing was sent: the same deposit was begun before, and its person hasn't heard of its end. */
export class SameDepositError extends Error {
  override name = 'SameDepositError'

  constructor(readonly hasArrived: boolean) {
    super('The same deposit was begun before')
  }
}

export type PseDeposit = InitiatePseDepositMutation['initiateDeposit']

export interface DepositOrder {
  input: InitiatePseDepositInput
  /** Of whoever knows of an earlier one: back to its page at the bank, or both. */
  choice?: 'earlier' | 'another'
}

/** Begins a deposit, once for each that somebody wants. Its money moves when they say yes at their bank. */
export function useInitiatePseDeposit(
  options: Pick<UseMutationOptions<PseDeposit, Error, DepositOrder>, 'onSuccess' | 'onError'> = {},
) {
  const gqlClient = useApolloClient()
  const end = useEndDeposit()
  const refresh = useRefreshSavings()
  const { send, find } = useIdempotencyKey<InitiatePseDepositInput, DepositNote>(SAVINGS_DEPOSIT, {
    endsLater: true,
    remember: ({ amount }) => ({ amount }),
  })

  /** Whoever can't be asked has not said that it is over. */
  const statusOf = (transactionId: string) =>
    Adapters.getPseTransactionDetail({ gqlClient, input: { transactionId } }).then(
      ({ summary }) => summary.status,
      () => undefined,
    )

  /** Somebody may have wanted several of the same. */
  async function clearWay(input: InitiatePseDepositInput) {
    const reference = (await find(input))?.reference
    if (!reference) return
    const status = await statusOf(reference)
    if (!isOver(status)) throw new SameDepositError(false)
    await end(reference)
    if (status === TransactionNodeStatus.Succeed) throw new SameDepositError(true)
    await clearWay(input)
  }

  async function begin({ input, choice }: DepositOrder) {
    if (!choice) await clearWay(input)
    return send(
      input,
      async (idempotencyKey) => {
        const { initiateDeposit } = await Adapters.initiatePseDepositAdapter(gqlClient, input, idempotencyKey)
        // The movements show it on its way.
        refresh()
        return { ...initiateDeposit, reference: initiateDeposit.transactionId }
      },
      // An earlier one without an answer has no page that could be paid on.
      { isAnother: choice !== 'earlier', isPatient: true },
    )
  }

  return useMutation({
    ...options,
    mutationKey: cashFlowCacheKeys.initiatePseDeposit.all(),
    mutationFn: begin,
    // The bank's page finds its address there.
    gcTime: timeToMilliseconds(0.5, TIME_UNIT.minute),
  })
}
