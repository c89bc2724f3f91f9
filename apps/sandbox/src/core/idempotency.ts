import type { MiddlewareHandler } from 'hono'
import { readRequest } from './request.ts'
import { subjectOf } from './tokens.ts'

type Answer = { content: string; body: Promise<string> }

const KEPT = 2000
const answers = new Map<string, Answer>()

/** A request that repeats an idempotency key gets the first answer, and nothing happens a second time. */
export const answerOnce: MiddlewareHandler = async (context, next) => {
  const key = context.req.header('x-kuvo-idempotency-key')
  if (!key) return next()
  const who =
    subjectOf(context.req.header('authorization')?.replace(/^Bearer /, '') ?? '') ??
    context.req.header('x-kuvo-device-id')
  const id = `${who} ${key}`
  const { operationName, variables } = await readRequest(context.req.raw)
  const content = JSON.stringify([operationName, variables], inOrder)

  const first = answers.get(id)
  if (first) {
    if (first.content === content) return context.body(await first.body, 200, { 'content-type': 'application/json' })
    const extensions = { code: 'IDEMPOTENCY_KEY_REUSED' }
    return context.json({ data: null, errors: [{ message: 'The key belongs to another request', extensions }] })
  }

  const answer = Promise.withResolvers<string>()
  answers.set(id, { content, body: answer.promise })
  await next()
  const body = await context.res.clone().text()
  answer.resolve(body)
  if (!isFinal(body)) answers.delete(id)
  if (answers.size > KEPT) answers.delete(answers.keys().next().value as string)
}

/** In which order the fields of an input come doesn't make it another one. */
const inOrder = (_: string, value: unknown) =>
  value && typeof value === 'object' && !Array.isArray(value)
    ? Object.fromEntries(Object.entries(value).sort(([a], [b]) => (a < b ? -1 : 1)))
    : value

/** A request that wasn't let in, or that broke down, may be sent again. */
function isFinal(body: string) {
  const { errors = [] } = JSON.parse(body) as { errors?: { message: string; extensions?: { code?: string } }[] }
  return !errors.some(
    ({ message, extensions }) =>
      message === 'jwt expired' || ['UNAUTHENTICATED', 'INTERNAL_SERVER_ERROR'].includes(extensions?.code ?? ''),
  )
}
