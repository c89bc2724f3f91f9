import { createGqlClientInstance, type GqlClient, GqlClientProvider } from '@kuvo/data-access-graphql'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { Envs } from '@kuvo/util-environment'
import type { fakeServer } from '@kuvo/util-fake-server'

interface Member {
  /** Its line in the remote log. */
  log?: string
  run: (gqlClient: GqlClient) => Promise<unknown>
  operation: string
  variables?: object
  headers?: object
  /** What the server says, and what comes of it. */
  data: Record<string, unknown>
  result: unknown
  /** Of an answer that holds only errors: a failure's message, or what stands in for it. */
  refused: unknown
  /** Data with an error beside it counts as data. */
  isPartialFine: boolean
}

const errors = [{ message: 'Caído' }]

/** Tests what each of these asks of the shop's server, and what it makes of every kind of answer. */
export function checkRequests(server: ReturnType<typeof fakeServer>, members: Record<string, Member>) {
  const report = jest.spyOn(AppSessionMonitor, 'captureException')
  let gqlClient: GqlClient
  beforeEach(() => {
    report.mockClear()
    jest.spyOn(console, 'warn').mockImplementation(() => {})
    gqlClient = createGqlClientInstance({ provider: GqlClientProvider.STANDARD, serverUri: Envs.BFF_GQL_URI })
  })

  const all = Object.entries(members)
  // biome-ignore lint/suspicious/noExplicitAny: whatever it is, the table says what it should be
  const outcomeOf = (run: Member['run']): Promise<any> => run(gqlClient).catch((error) => error)

  test.each(all)('%s asks for what it should and gives what came', async (_, member) => {
    server.graphql(member.operation, member.data)
    expect(await member.run(gqlClient)).toEqual(member.result)
    const [request] = server.requests
    if (member.variables) expect(request?.variables).toEqual(member.variables)
    const shop = Object.entries(request?.headers ?? {}).filter(([name]) =>
      /^x-(oms|client-oms|kuvo-idempotency)/.test(name),
    )
    expect(Object.fromEntries(shop)).toEqual(member.headers ?? {})
    expect(report).not.toHaveBeenCalled()
  })

  test.each(all)('%s refused', async (_, { operation, run, refused }) => {
    server.graphql(operation, { errors, data: null })
    expect(await outcomeOf(run)).toEqual(refused)
  })

  test.each(all)('%s answered with an error beside the data', async (_, { operation, run, data, ...member }) => {
    server.graphql(operation, { errors, data })
    expect(await outcomeOf(run)).toEqual(member.isPartialFine ? member.result : member.refused)
  })

  test.each(all)(
    '%s without a connection is told once, where somebody looks',
    async (name, { operation, run, log }) => {
      server.graphql(operation, server.drop)
      const outcome = await outcomeOf(run)
      expect(outcome === undefined || outcome instanceof Error || !outcome.success || outcome.cartId === '').toBe(true)
      expect(report).toHaveBeenCalledTimes(1)
      await server.settled()
      const lines = server.logs.map(({ description }) => description).filter((line) => line.startsWith('Error in'))
      expect(lines).toEqual(log === '' ? [] : [`Error in ${name}`])
    },
  )
}
