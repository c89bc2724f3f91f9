import { request, useApolloClient } from '@kuvo/data-access-graphql'
import { gql } from '@kuvo/shared-bff-util-documents'

export const MARK_AS_READ_CLIENT_COMMUNICATION = gql(`
  mutation MarkReadClientCommunications($markReadCommunicationInput: MarkReadCommunicationInput!) {
    markReadClientCommunications(markReadCommunicationInput: $markReadCommunicationInput) {
      success
    }
  }
`)

export function useMarkClientCommunicationAsRead() {
  const gqlClient = useApolloClient()
  return {
    markClientCommunicationAsRead: (communicationId: string) =>
      request(gqlClient, MARK_AS_READ_CLIENT_COMMUNICATION, {
        variables: { markReadCommunicationInput: { communicationId } },
        failure: 'Error marking as read client communication',
      }),
  }
}
