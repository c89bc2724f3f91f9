import { useApolloClient } from '@kuvo/data-access-graphql'
import type { AuthorizePseTransactionInput } from '@kuvo/shared-bff-util-documents'
import { cashFlowCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useMutation, useQuery } from '@tanstack/react-query'
import { Adapters, getThreeDsConfirmationDetails } from '../data-access/adapters'
import { capture } from '../sessionMonitor'

interface Payment {
  transactionId?: string
  accountId?: string
  enabled?: boolean
}

/** A question without both ids has no answer: the server would be asked for somebody's payment by half of its name. */
function inputFor({ transactionId = '', accountId = '' }: Payment, action: Parameters<typeof capture>[0]) {
  if (transactionId && accountId) return { transactionId, accountId }
  const error = new Error('transactionId and accountId are required')
  capture(action, error, { transactionId, accountId })
  throw error
}

const isNamed = ({ transactionId, accountId, enabled = true }: Payment) =>
  Boolean(transactionId && accountId) && enabled

/** What a seller wants from the account, before its owner says yes or no. */
export function useGetPseConfirmationDetails(payment: Payment) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: cashFlowCacheKeys.pseConfirmationDetails.detail(payment.accountId, payment.transactionId),
    queryFn: async () => {
      const input = inputFor(payment, 'PSE_CONFIRMATION_DETAILS')
      return (await Adapters.getPseConfirmationDetails(gqlClient, { input })).getPseConfirmationDetails
    },
    enabled: isNamed(payment),
  })
}

/** The code that ends a payment elsewhere. It's kept no longer than somebody looks at it. */
export function useGetPseOtpDetails(payment: Payment) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: cashFlowCacheKeys.pseOtpDetails.detail(payment.accountId, payment.transactionId),
    queryFn: () => Adapters.getPseOtpDetails(gqlClient, { input: inputFor(payment, 'PSE_OTP_DETAILS') }),
    select: ({ getPseConfirmationDetails }) => getPseConfirmationDetails,
    enabled: isNamed(payment),
    gcTime: 0,
  })
}

/** The code that confirms a purchase with the debit card, kept no longer than somebody looks at it. */
export function useGetThreeDsOtpDetails({ confirmationId = '' }: { confirmationId?: string }) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: cashFlowCacheKeys.threeDsConfirmationDetails.detail(confirmationId),
    queryFn: () => getThreeDsConfirmationDetails(gqlClient, { input: { confirmationId } }),
    select: (answer) => answer.getThreeDsConfirmationDetails,
    enabled: confirmationId !== '',
    gcTime: 0,
  })
}

export function useAuthorizePseTransaction() {
  const gqlClient = useApolloClient()
  return useMutation({
    mutationKey: cashFlowCacheKeys.authorizePseTransaction.all(),
    mutationFn: (variables: { input: AuthorizePseTransactionInput }) =>
      Adapters.authorizePseTransaction(gqlClient, variables),
  })
}
