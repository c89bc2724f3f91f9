import type { GqlClient } from '@kuvo/data-access-graphql'
import { gql, type RegisterDeviceContextInput } from '@kuvo/shared-bff-util-documents'

const SUBMIT_CHECKOUT_DEVICE_CONTEXT = gql(`
  mutation SubmitCheckoutDeviceContext($input: RegisterDeviceContextInput!) {
    submitCheckoutDeviceContext(input: $input) {
      checkoutIntentId
    }
  }
`)

interface Registration {
  gqlClient: GqlClient
  token: string
  input: RegisterDeviceContextInput
}

export const registerDeviceContextAdapter = ({ gqlClient, token, input }: Registration) =>
  gqlClient.mutate({
    mutation: SUBMIT_CHECKOUT_DEVICE_CONTEXT,
    variables: { input },
    context: { headers: { authorization: `Bearer ${token}` } },
  })
