import { useApolloClient } from '@kuvo/data-access-graphql'
import type {
  GetAccountCardsInput,
  GetAccountCardsQuery,
  GetCardDetailsInput,
  GetCardDetailsQuery,
  SensitiveCardOperation,
} from '@kuvo/shared-bff-util-documents'
import { useCached } from '@kuvo/shared-feature-deposits-account'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useDepositsAccount } from '@kuvo/shared-state'
import { type QueryClient, useQuery, useQueryClient } from '@tanstack/react-query'
import { Adapters } from './adapters'

export type AccountCard = GetAccountCardsQuery['getAccountCards']['physical'][number]
export type CardDetailsRecord = GetCardDetailsQuery['getCardDetails']

const { cards } = depositsCacheKeys

/** The account's cards, which are forgotten once nobody looks at them. */
export function useUserAccountCards(input: GetAccountCardsInput) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: [...cards.userAccountCards.all(), input],
    queryFn: () => Adapters.getUserAccountCardsAdapter(gqlClient, input),
    select: ({ getAccountCards }) => getAccountCards,
    enabled: Boolean(input.accountId),
    staleTime: 0,
    gcTime: 0,
    refetchOnMount: 'always',
  })
}

const detailKey = ({ accountId, cardId }: GetCardDetailsInput) => [...cards.detail.all(), { accountId, cardId }]

interface DetailOptions {
  enabled?: boolean
  /** In milliseconds, while the app is in front. */
  refetchInterval?: number
}

export function useCardDetails(input: GetCardDetailsInput, { enabled = true, refetchInterval }: DetailOptions = {}) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: detailKey(input),
    queryFn: () => Adapters.getCardDetailsAdapter(gqlClient, input),
    select: ({ getCardDetails }) => getCardDetails,
    enabled: enabled && Boolean(input.accountId && input.cardId),
    refetchOnMount: 'always',
    refetchInterval,
  })
}

/** Asks for a card whenever it's called. Whoever shows it sees the answer. */
export function useReadCard() {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  return (input: GetCardDetailsInput) =>
    queryClient.fetchQuery({
      queryKey: detailKey(input),
      queryFn: () => Adapters.getCardDetailsAdapter(gqlClient, input),
    })
}

/** The card that somebody has opened, as far as it's known. It asks for nothing itself. */
export function useCacheCard() {
  const { accountId, cardId } = useDepositsAccount()
  return useCached<GetCardDetailsQuery>(detailKey({ accountId, cardId }))?.getCardDetails
}

export function useCardCreationOptions({ enabled = true } = {}) {
  const { accountId } = useDepositsAccount()
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: [...cards.creationOptions.all(), accountId],
    queryFn: () => Adapters.getCardCreationOptions(gqlClient, { accountId }),
    enabled: enabled && Boolean(accountId),
  })
}

const addressesOfPages = cards.sensitiveOperationIframeUrl.all()

interface Secret {
  accountId: string
  cardId?: string
  operation?: SensitiveCardOperation
}

/**
 * The address of the processor's page for one of a card's secrets. It opens once, so it's never read again by itself, and
 * another try needs another one: `refetch`. Until that is there, there is none.
 */
export function useSensitiveCardOperationIframeUrl({ accountId, cardId, operation }: Secret) {
  const gqlClient = useApolloClient()
  const { data, isFetching, isError, error, refetch } = useQuery({
    queryKey: [...addressesOfPages, operation, accountId, cardId],
    queryFn: () =>
      Adapters.getSensitiveCardOperationIframeUrl(gqlClient, {
        accountId,
        cardId: cardId as string,
        operation: operation as SensitiveCardOperation,
      }),
    enabled: Boolean(operation && accountId && cardId),
    refetchOnMount: 'always',
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
  })
  return { data: isFetching || isError ? undefined : data, isError: isError && !isFetching, error, refetch }
}

/** Reads anew all that is shown of cards. A page that somebody is busy with stays. */
export const refreshCards = (queryClient: QueryClient) =>
  queryClient.invalidateQueries({
    queryKey: cards.all(),
    predicate: ({ queryKey }) => !addressesOfPages.every((part, index) => queryKey[index] === part),
  })
