import { settleOpen } from '@kuvo/data-access-graphql'
import { TransactionNodeStatus } from '@kuvo/shared-bff-util-documents'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQueryClient } from '@tanstack/react-query'
import { SAVINGS_DEPOSIT } from './openDeposits'

/** The person learns how a deposit ended. Answers whether they hear of it for the first time. */
export function useEndDeposit() {
  const queryClient = useQueryClient()
  return async (transactionId: string, status?: string) => {
    if (status === TransactionNodeStatus.Succeed) {
      const { account, transactions } = depositsCacheKeys
      for (const keys of [account.depositsAccount, transactions.list]) {
        void queryClient.invalidateQueries({ queryKey: keys.all() })
      }
    }
    return (await settleOpen(SAVINGS_DEPOSIT, transactionId)).length > 0
  }
}
