import { BreBHooks } from '@kuvo/feature-module-bre-b'
import { BreBKeyStatus, type GetAccountBreBKeysQuery } from '@kuvo/shared-bff-util-documents'
import { useDepositsAccount } from '@kuvo/shared-state'

const hasActive = (answer?: GetAccountBreBKeysQuery) =>
  answer?.getAccountBreBKeys.keysAlreadyRegistered.some(
    ({ registeredKey }) => registeredKey?.status === BreBKeyStatus.Active,
  ) ?? false

/**
 * Whether others can send money to one of the account's keys. Nobody is sent to make one on an old answer, and whoever
 * doubts what is known asks `anew`.
 */
export function useHasKey() {
  const { accountId } = useDepositsAccount()
  const { data, refetch } = BreBHooks.useGetAccountBreBKeys({ accountId })
  return async ({ anew = false } = {}) =>
    (!anew && hasActive(data)) || hasActive((await refetch({ throwOnError: true })).data)
}
