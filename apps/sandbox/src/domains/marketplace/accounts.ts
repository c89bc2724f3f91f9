import type { Hono, Context as HttpContext } from 'hono'
import { badInput } from '../../core/errors.ts'
import { allPeople } from '../../core/people.ts'
import type { Person } from '../../core/person.ts'
import { verifyProductToken } from '../../core/tokens.ts'

const looksLikeEmail = (text: unknown): text is string => typeof text === 'string' && /^\S+@\S+\.\S+$/.test(text)

const accountOf = ({ email, shopAccount }: Person) => ({
  email,
  status: shopAccount === 'ACTIVE' ? { value: 'ACTIVE', reason: null } : { value: 'INACTIVE', reason: shopAccount },
})

/** The shop's own account of a client, and whether an e-mail is free for one. */
export function accountRoutes(app: Hono) {
  app.get('/client-account/v1/clients/:id/account', async (context) => {
    const person = await callerOf(context)
    return person ? context.json(accountOf(person)) : context.json({ message: 'Unauthorized' }, 401)
  })

  app.patch('/client-account/v1/clients/:id/account', async (context) => {
    const person = await callerOf(context)
    if (!person) return context.json({ message: 'Unauthorized' }, 401)
    const { email } = await context.req.json<{ email?: unknown }>()
    if (!looksLikeEmail(email)) throw badInput('"email" must hold an e-mail address')
    if (isUsed(email, person)) return context.json({ message: 'The e-mail belongs to another account' }, 409)
    Object.assign(person, { email, shopAccount: 'ACTIVE' })
    return context.json(accountOf(person))
  })

  app.post('/client-status/clients/email-validations', async (context) => {
    const { email } = await context.req.json<{ email?: unknown }>()
    return context.json({
      email: { isValid: looksLikeEmail(email), isUsed: isUsed(String(email), await bearerOf(context)) },
    })
  })
}

const isUsed = (email: string, by: Person | undefined) =>
  allPeople().some((person) => person !== by && person.email.toLowerCase() === email.toLowerCase())

async function bearerOf(context: HttpContext) {
  const token = context.req.header('authorization')?.replace(/^Bearer /, '')
  const verified = token ? await verifyProductToken(token) : undefined
  return verified && 'person' in verified ? verified.person : undefined
}

/** Nobody reads or changes the account of others. */
async function callerOf(context: HttpContext) {
  const person = await bearerOf(context)
  return person?.id === context.req.param('id') ? person : undefined
}
