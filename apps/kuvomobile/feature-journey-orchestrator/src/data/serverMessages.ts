import type { GetServerMessagesQuery } from '@kuvo/shared-bff-util-documents'

export { GetServerMessagesDocument as GET_SERVER_MESSAGES_QUERY } from '@kuvo/shared-bff-util-documents'

export type ServerMessage = GetServerMessagesQuery['getServerMessages'][number]

/** Of two with the same number the first one counts. */
export const latestServerMessage = <Message extends Pick<ServerMessage, 'eventId'>>(messages: readonly Message[]) =>
  [...messages].sort((one, other) => Number(other.eventId) - Number(one.eventId))[0]

export const extractLatestServerMessagePayload = (messages: readonly Pick<ServerMessage, 'eventId' | 'payload'>[]) =>
  latestServerMessage(messages)?.payload ?? null
