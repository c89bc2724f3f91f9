import { type GqlClient, request } from '@kuvo/data-access-graphql'
import {
  GetServerMessagesDocument as GET_SERVER_MESSAGES_QUERY,
  type GetServerMessagesQuery,
} from '@kuvo/shared-bff-util-documents'

export { GET_SERVER_MESSAGES_QUERY }

export type ServerMessage = GetServerMessagesQuery['getServerMessages'][number]

/** Of two with the same number the first one counts. */
export const latestServerMessage = <Message extends Pick<ServerMessage, 'eventId'>>(messages: readonly Message[]) =>
  [...messages].sort((one, other) => Number(other.eventId) - Number(one.eventId))[0]

export const extractLatestServerMessagePayload = (messages: readonly Pick<ServerMessage, 'eventId' | 'payload'>[]) =>
  latestServerMessage(messages)?.payload ?? null

/** All that has happened in a process. A process that nobody knows, or somebody else's, has no messages. */
export const fetchServerMessages = async (gqlClient: GqlClient, processId: string) =>
  (
    await request(gqlClient, GET_SERVER_MESSAGES_QUERY, {
      variables: { input: { processId } },
      failure: 'Error fetching the steps of a process',
    })
  ).getServerMessages
