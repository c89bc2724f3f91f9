import { request, useApolloClient } from '@kuvo/data-access-graphql'
import { type GetBnplTransactionQuery, gql } from '@kuvo/shared-bff-util-documents'
import { lendingCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQuery } from '@tanstack/react-query'

export const GET_BNPL_TRANSACTION = gql(`
  query getBnplTransaction($getBnplTransactionInput: GetBnplTransactionInput!) {
    getBnplTransaction(getBnplTransactionInput: $getBnplTransactionInput) {
      ally { slug logo name }
      id
      status
      shortId
      payments { principal interest guarantee totalPaid }
      amount
      effectiveAnnualRate
      effectiveMonthlyRate
      paymentMethod
      unpaidPrincipal
      progress
      transactionDate { date hour }
      nextPaymentDate
      term
      guaranteeFeeRate
      interestOverdue
      unpaidInterest
      unpaidGuarantee
      lateFees
      totalDebtToDate
      totalDebtToDateValue
      directedPaymentEligibility
    }
  }
`)

export type BnplTransaction = NonNullable<GetBnplTransactionQuery['getBnplTransaction']>

/** A purchase on credit; null for one that doesn't exist, or isn't this person's. Nothing is asked while there is none. */
export function useBnplTransaction(id: string | undefined) {
  const gqlClient = useApolloClient()
  const { data, error, isPending, refetch } = useQuery({
    enabled: id !== undefined,
    queryKey: lendingCacheKeys.transactions.detail(id ?? ''),
    queryFn: async () => {
      const { getBnplTransaction } = await request(gqlClient, GET_BNPL_TRANSACTION, {
        variables: { getBnplTransactionInput: { id: id ?? '' } },
        failure: 'Error getting the purchase',
        partial: true,
      })
      return getBnplTransaction
    },
  })
  return { transaction: data, isLoading: isPending, hasError: error ?? undefined, refetch }
}
