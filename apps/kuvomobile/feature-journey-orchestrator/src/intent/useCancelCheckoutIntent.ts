import { type GqlClient, request, useApolloClient } from '@kuvo/data-access-graphql'
import { type CancelCheckoutIntentInput, gql } from '@kuvo/shared-bff-util-documents'
import { checkoutCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useMutation } from '@tanstack/react-query'

const CANCEL_CHECKOUT_INTENT = gql(`
  mutation CancelCheckoutIntent($input: CancelCheckoutIntentInput!) {
    cancelCheckoutIntent(input: $input)
  }
`)

interface Cancellation {
  gqlClient: GqlClient
  input: CancelCheckoutIntentInput
}

export const cancelCheckoutIntentAdapter = ({ gqlClient, input }: Cancellation) =>
  request(gqlClient, CANCEL_CHECKOUT_INTENT, { variables: { input }, failure: 'Error cancelling a checkout intent' })

export function useCancelCheckoutIntent() {
  const gqlClient = useApolloClient()
  const { mutateAsync, isPending, isError } = useMutation({
    mutationKey: checkoutCacheKeys.cancelCheckoutIntent.all(),
    mutationFn: (input: CancelCheckoutIntentInput) => cancelCheckoutIntentAdapter({ gqlClient, input }),
  })
  return { cancelCheckoutIntent: mutateAsync, isPending, isError }
}
