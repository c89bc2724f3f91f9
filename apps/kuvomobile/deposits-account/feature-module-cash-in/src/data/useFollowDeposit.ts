import { isOver } from '@kuvo/shared-feature-deposits-account'
import { useServerDecision } from '@kuvo/shared-hooks'
import { Hooks } from './Hooks'

/** Goes on asking, ever so often and not for ever, while the person does something else than wait. */
export function useFollowDeposit(transactionId: string, timing: { everyMs: number; forMs: number }) {
  const { data, refetch } = Hooks.useGetDepositStatus({ transactionId }, false)
  useServerDecision({
    ...timing,
    ask: async () => (await refetch({ throwOnError: true })).data,
    isDecided: (deposit) => isOver(deposit?.summary.status),
    enabled: Boolean(transactionId) && !isOver(data?.summary.status),
  })
  return data
}
