import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client'
import { CombinedGraphQLErrors } from '@apollo/client/errors'
import { BaseHttpLink } from '@apollo/client/link/http'
import {
  authMiddleware,
  commonHeadersMiddleware,
  errorMiddleWare,
  listener,
  secureSessionActivityMiddleware,
  timeLimit,
  traceParentMiddleWare,
} from './links'

export const GqlClientProvider = { STANDARD: 'STANDARD' } as const
export type GqlClientProvider = keyof typeof GqlClientProvider

export type GqlClientConfiguration = {
  provider: GqlClientProvider
  serverUri: string
  credentialsPolicy?: RequestCredentials
  /** Further options of the client; a `link` here takes the place of the HTTP link. */
  options?: Partial<ApolloClient.Options>
  /** Run in this order between the app's own links and the HTTP link. */
  links?: ApolloLink[]
}

let instance: ApolloClient | undefined
let configure: (() => GqlClientConfiguration) | undefined

/** Makes the app's one client; later calls get the same one. */
export function initGqlClient(configuration: GqlClientConfiguration) {
  if (instance) console.warn('GQL client instance already initialized')
  instance ??= createGqlClientInstance(configuration)
  return instance
}

/** The same, but only when somebody asks for the client: the start screen does without it. */
export function initGqlClientAtFirstUse(configuration: () => GqlClientConfiguration) {
  configure = configuration
}

export function getGqlClientInstance() {
  if (!instance && configure) initGqlClient(configure())
  if (!instance) throw new Error('GQL client instance not initialized')
  return instance
}

export function createGqlClientInstance({ provider, ...configuration }: GqlClientConfiguration) {
  if (provider === GqlClientProvider.STANDARD) return createStandardGqlClientInstance(configuration)
  throw new Error(`Cannot create GQL client instance. Unsupported provider: ${provider}`)
}

export function createStandardGqlClientInstance({
  serverUri,
  credentialsPolicy = 'same-origin',
  options = {},
  links = [],
}: Omit<GqlClientConfiguration, 'provider'>) {
  const client = new ApolloClient({
    // Two requests that differ only in their headers (another legal entity, another session) are two requests.
    queryDeduplication: false,
    ...options,
    cache: options.cache ?? new InMemoryCache(),
    link: ApolloLink.from([
      authMiddleware,
      traceParentMiddleWare,
      commonHeadersMiddleware,
      secureSessionActivityMiddleware,
      errorMiddleWare,
      timeLimit,
      ...links,
      listener,
      options.link ?? new BaseHttpLink({ uri: serverUri, credentials: credentialsPolicy }),
    ]),
  })
  client.query = rejectingUnanswered(client.query)
  client.mutate = rejectingUnanswered(client.mutate)
  return client
}

// Under the error policy "all" the client resolves without data when no answer came: a failed transfer would look
// successful. Only errors inside an answer may resolve.
function rejectingUnanswered<Call extends typeof ApolloClient.prototype.query | typeof ApolloClient.prototype.mutate>(
  call: Call,
) {
  const send = call as (options: unknown) => Promise<{ error?: unknown }>
  return (async (options: unknown) => {
    const answer = await send(options)
    if (answer.error && !CombinedGraphQLErrors.is(answer.error)) throw answer.error
    return answer
  }) as Call
}
