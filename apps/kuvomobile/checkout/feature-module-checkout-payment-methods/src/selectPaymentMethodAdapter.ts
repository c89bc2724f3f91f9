import { type GqlClient, request } from '@kuvo/data-access-graphql'
import { gql, type SelectPaymentMethodInput } from '@kuvo/shared-bff-util-documents'

const SUBMIT_CHECKOUT_PAYMENT_METHOD = gql(`
  mutation SubmitCheckoutPaymentMethod($input: SelectPaymentMethodInput!) {
    submitCheckoutPaymentMethod(input: $input) {
      applicationId
    }
  }
`)

interface Selection {
  gqlClient: GqlClient
  input: SelectPaymentMethodInput
}

export const selectPaymentMethodAdapter = ({ gqlClient, input }: Selection) =>
  request(gqlClient, SUBMIT_CHECKOUT_PAYMENT_METHOD, {
    variables: { input },
    failure: 'Error choosing how to pay',
  })
