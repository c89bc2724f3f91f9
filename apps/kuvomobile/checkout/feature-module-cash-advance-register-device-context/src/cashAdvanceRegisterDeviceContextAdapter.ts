import { type GqlClient, request } from '@kuvo/data-access-graphql'
import { gql, type RegisterCashAdvanceDeviceContextInput } from '@kuvo/shared-bff-util-documents'

const SUBMIT_CASH_ADVANCE_DEVICE_CONTEXT = gql(`
  mutation SubmitCashAdvanceDeviceContext($input: RegisterCashAdvanceDeviceContextInput!) {
    submitCashAdvanceDeviceContext(input: $input) {
      applicationId
    }
  }
`)

interface Registration {
  gqlClient: GqlClient
  input: RegisterCashAdvanceDeviceContextInput
}

export const cashAdvanceRegisterDeviceContextAdapter = ({ gqlClient, input }: Registration) =>
  request(gqlClient, SUBMIT_CASH_ADVANCE_DEVICE_CONTEXT, {
    variables: { input },
    failure: 'Error registering the device of a cash advance',
  })
