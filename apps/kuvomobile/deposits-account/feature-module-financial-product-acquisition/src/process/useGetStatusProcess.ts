import { useApolloClient } from '@kuvo/data-access-graphql'
import type { DepositAccountStepsEnum } from '@kuvo/shared-bff-util-documents'
import { financialProductAcquisitionCacheKeys } from '@kuvo/shared-query-cache-keys'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { delay } from '@kuvo/utils'
import { type QueryClient, useQuery, useQueryClient } from '@tanstack/react-query'
import { Adapters } from '../data-access/Adapters'
import { accountKey, readProcessReference, useProcessId } from './processReference'

const TRIES = 5

/** The account was read, and names no process. */
export class ProcessNotFoundError extends Error {
  override name = 'ProcessNotFoundError'
}

/** Asks every three seconds how the process stands; with a step's name, the server leads back to that step. */
export function useGetStatusProcess(enabled: boolean, stepName?: DepositAccountStepsEnum) {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  const processId = useProcessId()
  return useQuery({
    queryKey: financialProductAcquisitionCacheKeys.process.detail(processId),
    queryFn: async () => {
      const id = processId || (await waitForProcessId(queryClient))
      return Adapters.getDepositAccountProcess(gqlClient, { id, stepName })
    },
    enabled,
    refetchInterval: enabled && timeToMilliseconds(0.05, TIME_UNIT.minute),
    // The next visit begins with an answer of its own.
    gcTime: 0,
    // Each answer counts, also one that equals the last.
    structuralSharing: false,
  })
}

/** The account may need some seconds to name what was only just begun. */
async function waitForProcessId(queryClient: QueryClient) {
  for (let attempt = 0; attempt < TRIES; attempt++) {
    await queryClient.invalidateQueries({ queryKey: accountKey })
    await delay(timeToMilliseconds(1, TIME_UNIT.second))
    const id = readProcessReference(queryClient)?.id
    if (id) return id
  }
  const message = `Account process not found after ${TRIES} retry attempts`
  // An account that couldn't be read may well name one.
  throw readProcessReference(queryClient) === undefined ? new Error(message) : new ProcessNotFoundError(message)
}
