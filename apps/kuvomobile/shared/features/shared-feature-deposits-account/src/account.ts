import { useApolloClient } from '@kuvo/data-access-graphql'
import type { GetAccountInput, GetAccountQuery } from '@kuvo/shared-bff-util-documents'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useDepositsAccount } from '@kuvo/shared-state'
import { useQuery } from '@tanstack/react-query'
import { getAccountAdapter } from './adapters'
import { useCached } from './useCached'

const keyOf = depositsCacheKeys.account.depositsAccount.detail

/** A savings account or a pocket, read anew by every screen that opens with it. */
export function useAccount(input: GetAccountInput) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: keyOf(input.accountId),
    queryFn: () => getAccountAdapter(gqlClient, input),
    select: ({ getAccount }) => getAccount.account,
    enabled: Boolean(input.accountId),
    refetchOnMount: 'always',
    gcTime: 0,
  })
}

/** The current account as an open screen has read it with `useAccount`. It asks for nothing itself. */
export function useCachedAccount() {
  const { accountId } = useDepositsAccount()
  return useCached<GetAccountQuery>(keyOf(accountId))?.getAccount.account
}

/**
 * The same by other names. Components call `useAccount` instead: the compiler knows a hook by its name alone, and calls any
 * other function only when what it's given changes, which breaks the screen.
 */
export const Account = { get: useAccount, cached: useCachedAccount }
