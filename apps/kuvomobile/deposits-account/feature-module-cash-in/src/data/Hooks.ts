import { oncePerPress, useApolloClient } from '@kuvo/data-access-graphql'
import type {
  DepositsCreateBreBQrInput,
  DepositsGetAccountBreBKeysInput,
  GetAccountBreBKeysQuery,
  GetTransactionIdPSEInput,
} from '@kuvo/shared-bff-util-documents'
import { cashFlowCacheKeys, depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { useCashInEvents } from '../flow/useCashInEvents'
import { Adapters } from './adapters'
import { useInitiatePseDeposit } from './useInitiatePseDeposit'

/** The banks that money can come from, for `BankSelect`. */
function useGetPseBanks() {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: cashFlowCacheKeys.pseBanks.all(),
    queryFn: () => Adapters.getPseBanksAdapter(gqlClient),
    select: ({ getAchPseBanks }) =>
      getAchPseBanks.banks.map(({ name, pseCode, logoUrl }) => ({ label: name, value: pseCode, logoUrl })),
    staleTime: timeToMilliseconds(10, TIME_UNIT.minute),
  })
}

/** How a deposit stands. While `enabled` it is asked again and again; else it's what was heard last. */
function useGetDepositStatus({ transactionId }: GetTransactionIdPSEInput, enabled: boolean) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: cashFlowCacheKeys.depositStatus.detail(transactionId),
    queryFn: () => Adapters.getPseTransactionDetail({ gqlClient, input: { transactionId } }),
    enabled: enabled && Boolean(transactionId),
    refetchInterval: timeToMilliseconds(3, TIME_UNIT.second),
    refetchOnWindowFocus: true,
    staleTime: 0,
  })
}

/** A code moves no money: each press makes another one, and a lost answer bars none. */
function useCreateBreBQr() {
  const gqlClient = useApolloClient()
  return useMutation({
    mutationKey: cashFlowCacheKeys.brebQr.creation.all(),
    mutationFn: oncePerPress((input: DepositsCreateBreBQrInput, idempotencyKey) =>
      Adapters.createBreBQrAdapter({ gqlClient, input, idempotencyKey }),
    ),
  })
}

/** The account's keys as they were read last. */
const useGetCacheAccountBreBKeys = (input: DepositsGetAccountBreBKeysInput) =>
  useQueryClient().getQueryData<GetAccountBreBKeysQuery>([...depositsCacheKeys.breB.keys.all(), input])
    ?.getAccountBreBKeys

export const Hooks = {
  useCashInEvents,
  useCreateBreBQr,
  useGetCacheAccountBreBKeys,
  useGetDepositStatus,
  useGetPseBanks,
  useInitiatePseDeposit,
}
