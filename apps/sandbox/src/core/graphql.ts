import { GraphQLError, GraphQLScalarType } from 'graphql'
import { createSchema, createYoga, type YogaInitialContext } from 'graphql-yoga'
import type { Hono } from 'hono'
import type { Context, Domain, Resolver } from './domain.ts'
import { badInput, unauthenticated } from './errors.ts'
import { answerOnce } from './idempotency.ts'
import type { Person } from './person.ts'
import { isUuid, lacksSession } from './sessions.ts'
import { settings } from './settings.ts'
import { stateOf } from './state.ts'
import { type Verified, verifyProductToken } from './tokens.ts'

/** The app says with every request what it runs on; a browser knows no more than this. */
const demandedHeaders = ['x-kuvo-device-id', 'x-kuvo-device-os-name']

type ServerContext = YogaInitialContext & { verified: Verified | undefined }

export function graphql(app: Hono, typeDefs: string[], domains: Domain[]) {
  const yoga = createYoga<object, { verified: Verified | undefined }>({
    schema: createSchema<ServerContext>({
      typeDefs,
      resolvers: [
        { Query: { sandbox: () => 'ok' }, Mutation: { sandbox: () => 'ok' } },
        ...domains.map(({ resolvers = {} }) => withContext(resolvers)),
      ],
    }),
    cors: false,
    logging: 'warn',
    graphiql: { headers: JSON.stringify(exampleHeaders, null, 2) },
    context: async ({ request }) => {
      const bearer = request.headers.get('authorization')?.replace(/^Bearer /, '')
      return { verified: bearer ? await verifyProductToken(bearer) : undefined }
    },
    maskedErrors: { maskError },
  })

  app.use('/graphql', async (context, next) => {
    if (context.req.method !== 'POST') return next()
    if (context.req.header('x-kuvo-gateway-hash') !== settings.gatewayHash) {
      return context.json({ message: 'Forbidden: "x-kuvo-gateway-hash" is missing or wrong' }, 403)
    }
    const missing = demandedHeaders.filter((name) => !context.req.header(name)?.trim())
    if (missing.length > 0) return context.json({ message: `Missing headers: ${missing.join(', ')}` }, 400)
    return next()
  })
  app.use('/graphql', answerOnce)
  app.all('/graphql', (context) => yoga.fetch(context.req.raw))
}

const exampleHeaders = {
  'x-kuvo-gateway-hash': settings.gatewayHash,
  ...Object.fromEntries(demandedHeaders.map((name) => [name, 'graphiql'])),
}

/** Domains get their own context; reading one of its members may refuse the request. */
function withContext(resolvers: NonNullable<Domain['resolvers']>) {
  return Object.fromEntries(
    Object.entries(resolvers).map(([type, fields]) => {
      if (fields instanceof GraphQLScalarType) return [type, fields]
      return [type, Object.fromEntries(Object.entries(fields).map(([name, resolver]) => [name, wrap(name, resolver)]))]
    }),
  )
}

function wrap(name: string, resolver: Resolver) {
  if (name.startsWith('__') || typeof resolver !== 'function') return resolver
  return (parent: unknown, args: unknown, context: ServerContext) => resolver(parent, args, contextOf(context))
}

const contextOf = ({ request: { headers }, verified }: ServerContext): Context => ({
  headers,
  stateOf,
  get person() {
    const person = this.visitor
    if (!person) throw unauthenticated()
    if (lacksSession(person, headers)) throw badInput('"x-kuvo-session-id" must hold the id of the login session')
    return person
  },
  get visitor() {
    return visitorOf(verified)
  },
  get legalEntity() {
    const entity = headers.get('x-legal-entity')
    if (entity !== 'CF' && entity !== 'SAS') throw badInput('"x-legal-entity" must be CF or SAS')
    return entity
  },
  get idempotencyKey() {
    const key = headers.get('x-kuvo-idempotency-key')
    if (!key || !isUuid(key)) throw badInput('"x-kuvo-idempotency-key" must hold a UUID')
    return key
  },
})

function visitorOf(verified: Verified | undefined): Person | undefined {
  if (!verified) return undefined
  if ('person' in verified) return verified.person
  // The backend's own library words this one, so it comes without the code that other refusals have.
  if (verified.failure === 'expired') throw new GraphQLError('jwt expired')
  throw unauthenticated()
}

/** Refusals go out as they are; anything else is a fault of the sandbox, told on its console. */
function maskError(error: unknown): Error {
  const cause = error instanceof GraphQLError ? error.originalError : error
  if (error instanceof GraphQLError && (!cause || cause instanceof GraphQLError)) return error
  console.error(cause)
  const path = error instanceof GraphQLError ? error.path : undefined
  return new GraphQLError('Internal server error', { path, extensions: { code: 'INTERNAL_SERVER_ERROR' } })
}
