import type { GetDepositsAccountQuery } from '@kuvo/shared-bff-util-documents'
import { depositsCacheKeys, financialProductAcquisitionCacheKeys } from '@kuvo/shared-query-cache-keys'
import { type QueryClient, useQueryClient } from '@tanstack/react-query'
import { useSyncExternalStore } from 'react'

export const accountKey = depositsCacheKeys.account.currentDepositsAccount.all()
const createdKey = financialProductAcquisitionCacheKeys.process.created()

interface Created {
  id: string
  /** What the account named at that moment, and may go on naming for some seconds. */
  instead?: string
}

const listedIn = (queryClient: QueryClient) => {
  const account = queryClient.getQueryData<GetDepositsAccountQuery>(accountKey)
  return account && (account.getDepositsAccount.accountProcess ?? null)
}

export const noteCreated = (queryClient: QueryClient, id: string) =>
  queryClient.setQueryData<Created>(createdKey, { id, instead: listedIn(queryClient)?.id })

/** The person's process; null when they have none, undefined while nobody knows. */
export function readProcessReference(queryClient: QueryClient) {
  const listed = listedIn(queryClient)
  const created = queryClient.getQueryData<Created>(createdKey)
  const isLate = created && created.id !== listed?.id && created.instead === listed?.id
  return isLate ? { id: created.id, status: undefined } : listed
}

/** The id of the person's process, empty while there is none. */
export function useProcessId() {
  const queryClient = useQueryClient()
  return useSyncExternalStore(
    // The cache also tells of what is only being drawn.
    (tell) => queryClient.getQueryCache().subscribe(({ type }) => type === 'updated' && tell()),
    () => readProcessReference(queryClient)?.id ?? '',
  )
}
