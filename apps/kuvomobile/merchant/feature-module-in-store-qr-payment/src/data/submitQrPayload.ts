import { type GqlClient, request, useApolloClient } from '@kuvo/data-access-graphql'
import { gql, type SubmitQrPayloadInput } from '@kuvo/shared-bff-util-documents'
import { useMutation } from '@tanstack/react-query'

const SUBMIT_QR_PAYLOAD = gql(`
  mutation SubmitQrPayload($input: SubmitQrPayloadInput!) {
    submitQrPayload(input: $input) {
      applicationId
      qrTransactionId
    }
  }
`)

export const GqlOperations = { mutation: { SUBMIT_QR_PAYLOAD } }

interface Submission {
  gqlClient: GqlClient
  input: SubmitQrPayloadInput
}

const submitQrPayloadAdapter = async ({ gqlClient, input }: Submission) =>
  (
    await request(gqlClient, GqlOperations.mutation.SUBMIT_QR_PAYLOAD, {
      variables: { input },
      failure: 'Error submitting Credibanco QR payload',
    })
  ).submitQrPayload

export const Adapters = { submitQrPayloadAdapter }

const mutationKey = ['submitQrPayload']

/** Opens the payment of a scanned code. Nothing is paid by it yet. */
export function useSubmitQrPayload() {
  const gqlClient = useApolloClient()
  return useMutation({
    mutationKey,
    mutationFn: (input: SubmitQrPayloadInput) => Adapters.submitQrPayloadAdapter({ gqlClient, input }),
    // The next code waits until the server has dealt with the last one.
    scope: { id: mutationKey.join() },
    // What a stranger has written stays no longer than it is needed.
    gcTime: 0,
  })
}
