import { settleOpen } from '@kuvo/data-access-graphql'
import { useRefreshSavings } from '@kuvo/shared-feature-deposits-account'
import { SAVINGS_DEPOSIT } from './openDeposits'

/** The person learns how a deposit ended. Answers whether they hear of it for the first time. */
export function useEndDeposit() {
  const refresh = useRefreshSavings()
  return async (transactionId: string) => {
    refresh()
    return (await settleOpen(SAVINGS_DEPOSIT, transactionId)).length > 0
  }
}
