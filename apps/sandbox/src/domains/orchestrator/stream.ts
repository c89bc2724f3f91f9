import type { Context, Hono } from 'hono'
import { streamSSE } from 'hono/streaming'
import { verifyProductToken } from '../../core/tokens.ts'
import { listenTo, type Process, processOf, type ServerMessage } from './processes.ts'

const PATH = '/api/v1/sse/:processId'

/** The same messages as `getServerMessages` has, as they come. The person's `processStream` makes it fail. */
export function stream(app: Hono) {
  app.get(`${PATH}/snapshot`, (context) => open(context, (messages) => messages.slice(-1)))
  app.get(`${PATH}/history`, (context) => open(context, (messages) => messages.slice(-limitOf(context))))
  app.get(`${PATH}/from/:eventId`, (context) => {
    const last = Number(context.req.param('eventId'))
    return open(context, (messages) =>
      messages.filter(({ eventId }) => Number(eventId) > last).slice(0, limitOf(context)),
    )
  })
}

const limitOf = ({ req }: Context) => Number(req.query('limit')) || 100

async function open(context: Context, missed: (messages: ServerMessage[]) => ServerMessage[]) {
  const { req } = context
  if (req.header('x-origin') !== 'MOBILE') return context.json({ message: '"x-origin" must be MOBILE' }, 400)
  const verified = await verifyProductToken(req.header('authorization')?.replace(/^Bearer /, '') ?? '')
  if (!('person' in verified)) return context.json({ message: `The token is ${verified.failure}` }, 401)
  const { person } = verified
  if (person.processStream === 'refused') return context.json({ message: 'Service unavailable' }, 503)
  const process = processOf(person, req.param('processId') ?? '')
  if (!process) return context.json({ message: 'There is no such process' }, 404)
  return person.processStream === 'silent'
    ? tell(context, process, [], false)
    : tell(context, process, missed(process.messages), true)
}

const tell = (context: Context, process: Process, missed: ServerMessage[], isHeard: boolean) =>
  streamSSE(context, async (answer) => {
    const { promise: end, resolve } = Promise.withResolvers<void>()
    const send = (message: ServerMessage) => answer.writeSSE({ data: JSON.stringify(message) })
    const stop = isHeard
      ? listenTo(process, async (message) => {
          await send(message)
          if (process.owner.processStream === 'ends') resolve()
        })
      : () => {}
    answer.onAbort(resolve)
    for (const message of missed) await send(message)
    if (process.owner.processStream !== 'ends' || missed.length === 0) await end
    stop()
  })
