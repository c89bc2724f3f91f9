import { request, useApolloClient } from '@kuvo/data-access-graphql'
import { type GetCheckoutApplicationStatusQuery, gql } from '@kuvo/shared-bff-util-documents'
import { useQuery } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useState } from 'react'

const GET_CHECKOUT_APPLICATION_STATUS = gql(`
  query getCheckoutApplicationStatus($input: GetCheckoutApplicationStatusInput!) {
    getCheckoutApplicationStatus(input: $input) {
      id
      status
      journey {
        stageName
        lastEvent
        lastEventTimestamp
      }
    }
  }
`)

export type StatusRecord = NonNullable<GetCheckoutApplicationStatusQuery['getCheckoutApplicationStatus']>

const terminal = ['APPROVED', 'REJECTED', 'DECLINED', 'ABANDONED']
export const isTerminal = (record?: StatusRecord | null) => terminal.includes(record?.status ?? '')

interface Polling {
  applicationId: string
  token: string
  enabled: boolean
  retries?: number
  pollInterval?: number
  /** Told once: an end, or after the last try what there is. Without an end nobody knows yet how it went. */
  onResolved: (record?: StatusRecord) => void
}

/** Asks how a payment stands until it has ended or the tries are used up. A question without an answer isn't a try. */
export function usePseTransactionStatusPolling({
  applicationId,
  token,
  enabled,
  retries = 30,
  pollInterval = 1000,
  onResolved,
}: Polling) {
  const gqlClient = useApolloClient()
  const [retriesLeft, setRetriesLeft] = useState(retries)
  const [isOver, setIsOver] = useState(false)
  const isAsking = enabled && applicationId !== '' && !isOver
  const { data, dataUpdatedAt } = useQuery({
    queryKey: ['feature-module-checkout-pse', 'status', applicationId],
    queryFn: async () => {
      const variables = { input: { applicationId, token } }
      const failure = 'Error fetching the status of a payment'
      const answer = await request(gqlClient, GET_CHECKOUT_APPLICATION_STATUS, { variables, failure })
      return answer.getCheckoutApplicationStatus ?? null
    },
    enabled: isAsking,
    refetchInterval: pollInterval,
    gcTime: 0,
    staleTime: 0,
  })

  const count = useEffectEvent(() => {
    if (!isAsking) return
    const left = retriesLeft - 1
    setRetriesLeft(left)
    if (!isTerminal(data) && left > 0) return
    setIsOver(true)
    onResolved(data ?? undefined)
  })
  useEffect(() => {
    if (dataUpdatedAt) count()
  }, [dataUpdatedAt])

  return { retriesLeft, data: data ?? undefined }
}
