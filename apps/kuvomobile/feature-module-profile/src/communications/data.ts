import { CommunicationsProvider } from '@kuvo/data-access-communications'
import { request, useApolloClient } from '@kuvo/data-access-graphql'
import { gql, OptStatus } from '@kuvo/shared-bff-util-documents'
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'

const GET_MARKETING_PREFERENCES = gql(`
  query GetMarketingPreferences {
    getClient {
      marketingPreferences {
        optStatus
      }
    }
  }
`)

const UPDATE_MARKETING_PREFERENCES = gql(`
  mutation UpdateMarketingPreference($updateMarketingPreferencesInput: UpdateMarketingPreferencesInput!) {
    updateMarketingPreferences(updateMarketingPreferencesInput: $updateMarketingPreferencesInput) {
      optStatus
    }
  }
`)

/** Offers and news, by whatever way. */
export function useOffersChoice() {
  const gqlClient = useApolloClient()
  return useChoice('offers', {
    async read() {
      const { getClient } = await request(gqlClient, GET_MARKETING_PREFERENCES, {
        failure: 'Error fetching marketing preferences',
      })
      return getClient && getClient.marketingPreferences.optStatus === OptStatus.OptIn
    },
    write: (isWanted) =>
      request(gqlClient, UPDATE_MARKETING_PREFERENCES, {
        variables: { updateMarketingPreferencesInput: { optStatus: isWanted ? OptStatus.OptIn : OptStatus.OptOut } },
        failure: 'Error updating marketing preferences',
      }),
  })
}

export const useEmailChoice = () =>
  useChoice('email', {
    async read() {
      const email = (await CommunicationsProvider.getSubscriptions())?.email
      return email ? email !== 'unsubscribed' : null
    },
    write: (isWanted) =>
      new Promise<void>((resolve, reject) => {
        CommunicationsProvider.setSubscription(
          { email: true },
          isWanted ? 'optedin' : 'unsubscribed',
          (error, isSet) => (isSet ? resolve() : reject(error ?? new Error('The e-mail subscription was not changed'))),
        )
      }),
  })

interface Holder {
  /** Null where nobody keeps such a choice for this person. */
  read: () => Promise<boolean | null>
  write: (isWanted: boolean) => Promise<unknown>
}

/** A choice that a service holds. Until the service has answered, it looks as the person wants it. */
function useChoice(name: string, { read, write }: Holder) {
  const queryClient = useQueryClient()
  const queryKey = ['feature-module-profile', 'messages', name]
  const held = useQuery({ queryKey, queryFn: read })
  const change = useMutation({
    mutationFn: write,
    // What the service took holds, also when it can't be read again. After a logout there is nothing to change.
    onSuccess: (_, isWanted) =>
      queryClient.setQueryData<boolean | null>(queryKey, (known) => (known === undefined ? undefined : isWanted)),
    // Also after a failure: a lost answer may have changed it.
    onSettled: () => queryClient.invalidateQueries({ queryKey }),
  })
  return {
    isOn: change.isPending ? change.variables : held.data,
    isChanging: change.isPending,
    hasFailed: change.isError && held.data !== change.variables,
    change: change.mutate,
    isPending: held.isPending,
    isLoadingError: held.isLoadingError,
    refetch: held.refetch,
  }
}
