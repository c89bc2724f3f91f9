import { type GqlClient, request } from '@kuvo/data-access-graphql'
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
  input: RegisterDeviceContextInput
}

export const registerDeviceContextAdapter = ({ gqlClient, input }: Registration) =>
  request(gqlClient, SUBMIT_CHECKOUT_DEVICE_CONTEXT, {
    variables: { input },
    failure: 'Error registering the device of a checkout',
  })
