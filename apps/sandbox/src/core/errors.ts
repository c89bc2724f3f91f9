import { GraphQLError } from 'graphql'

/** What a resolver throws to refuse a request: the app reads the code, or the message where it knows it. */
export const refusal = (code: string, message: string) => new GraphQLError(message, { extensions: { code } })

export const unauthenticated = (message = 'Unauthorized') => refusal('UNAUTHENTICATED', message)

export const badInput = (message: string) => refusal('BAD_USER_INPUT', message)

export const notFound = (message: string) => refusal('NOT_FOUND', message)
