import { oncePerPress, oneAtATime, useApolloClient } from '@kuvo/data-access-graphql'
import { useMutation } from '@tanstack/react-query'
import { createProductIssueReport } from '../data/products'
import type { ProductIssue } from './transformReportData'

interface Options {
  productId: string
  allySlug: string
  onSuccess: () => void
  onError: (error: Error) => void
}

/** Sends a report; the server may also answer that it didn't take it. */
export function useCreateProductIssueReport({ productId, allySlug, onSuccess, onError }: Options) {
  const gqlClient = useApolloClient()
  return useMutation({
    mutationFn: oneAtATime(
      oncePerPress(async (data: ProductIssue, idempotencyKey) => {
        const report = await createProductIssueReport({ gqlClient, data, productId, allySlug, idempotencyKey })
        if (!report.success) throw new Error(report.description ?? 'The report was not taken')
      }),
    ),
    onSuccess: () => onSuccess(),
    onError,
  })
}
