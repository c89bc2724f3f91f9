import { randomBytes } from 'node:crypto'
import type { Hono, Context as HttpContext } from 'hono'
import { carry } from './caller.ts'
import { Codes } from './inbox.ts'
import { findPerson, withoutCountry } from './people.ts'
import type { Person } from './person.ts'
import { settings } from './settings.ts'
import { publicKeys, sign, signAccessToken, verifyAccessToken } from './tokens.ts'

const WRONG_PASSWORDS = 5
const codes = new Codes()
const wrongPasswords = new WeakMap<Person, number>()

/** All refresh tokens of one login: a used one that comes back ends them all. */
type Login = { person: Person; scope: string; audience: string; current: string | undefined }
const logins = new Map<string, Login>()

class Refused extends Error {
  readonly status: 400 | 401 | 403 | 429
  readonly code: string
  constructor(status: Refused['status'], code: string, description: string) {
    super(description)
    this.status = status
    this.code = code
  }
}

/** The identity provider's public HTTP protocol. */
export function identityProvider(app: Hono) {
  app.get('/.well-known/jwks.json', (context) => context.json(publicKeys))

  app.get('/userinfo', async (context) => {
    const verified = await verifyAccessToken(context.req.header('authorization')?.replace(/^Bearer /, '') ?? '')
    if (!('person' in verified)) return context.text('Unauthorized', 401)
    return context.json(profileOf(verified.person))
  })

  app.post('/passwordless/start', async (context) => answer(context, async (body) => startPasswordless(body)))

  app.post('/oauth/token', async (context) => {
    const origin = new URL(context.req.url).origin
    return answer(context, (body) => {
      const grant = grants[String(body.grant_type)]
      if (!grant) throw new Refused(403, 'unsupported_grant_type', `Unsupported grant type: ${body.grant_type}`)
      return grant(body, origin)
    })
  })

  app.post('/oauth/revoke', async (context) => {
    const { token } = await bodyOf(context)
    const login = logins.get(String(token))
    if (login) login.current = undefined
    return context.body(null, 200)
  })
}

type Body = Record<string, unknown>

const bodyOf = async (context: HttpContext): Promise<Body> =>
  context.req.header('content-type')?.includes('json')
    ? await context.req.json<Body>().catch(() => ({}))
    : await context.req.parseBody()

async function answer(context: HttpContext, handle: (body: Body) => Promise<object>) {
  try {
    const body = await bodyOf(context)
    if (body.client_id !== settings.loginClientId) {
      throw new Refused(403, 'unauthorized_client', `Unknown client: ${body.client_id ?? ''}`)
    }
    return context.json(await handle(body))
  } catch (error) {
    if (!(error instanceof Refused)) throw error
    return context.json({ error: error.code, error_description: error.message }, error.status)
  }
}

async function startPasswordless({ connection, phone_number: phone, send }: Body) {
  if (connection !== 'sms' || send !== 'code') throw new Refused(400, 'bad.connection', 'Connection does not exist')
  if (!/^\+\d{8,15}$/.test(String(phone))) throw new Refused(400, 'bad.phone_number', 'Phone number is invalid')
  if (!findPerson(String(phone))?.isPhoneRegistered) {
    throw new Refused(400, 'bad.connection', 'Public signup is disabled')
  }
  codes.send(withoutCountry(String(phone)), { to: String(phone), channel: 'whatsapp' })
  return { _id: randomBytes(12).toString('hex'), phone_number: phone, phone_verified: false, request_language: null }
}

const grants: Record<string, (body: Body, origin: string) => Promise<object>> = {
  'http://auth0.com/oauth/grant-type/passwordless/otp': async (body, origin) => {
    if (body.realm !== 'sms') throw new Refused(400, 'invalid_request', 'Unknown realm')
    const phone = withoutCountry(String(body.username))
    const person = findPerson(phone)
    const check = codes.check(phone, String(body.otp))
    if (check === 'too-many-attempts') {
      const text = "You've reached the maximum number of attempts. Please try to login again."
      throw new Refused(403, 'invalid_grant', text)
    }
    if (check !== 'right' || !person) {
      throw new Refused(403, 'invalid_grant', 'Wrong phone number or verification code.')
    }
    return startLogin(person, body, origin)
  },

  password: withPassword,
  'http://auth0.com/oauth/grant-type/password-realm': withPassword,

  refresh_token: async ({ refresh_token: token }, origin) => {
    const login = logins.get(String(token))
    const isCurrent = login?.current === token
    if (login && !isCurrent) login.current = undefined
    // The person may have been reset since.
    const person = login && findPerson(login.person.id)
    if (!login || !isCurrent || person !== login.person || person.refresh === 'refused') {
      throw new Refused(403, 'invalid_grant', 'Unknown or invalid refresh token.')
    }
    if (person.refresh === 'keeps') return tokensOf(login, origin)
    return { ...(await tokensOf(login, origin)), refresh_token: nextRefreshToken(login) }
  },
}

async function withPassword(body: Body, origin: string) {
  const person = findPerson(String(body.username))
  if (!person?.password) throw new Refused(403, 'invalid_grant', 'Wrong email or password.')
  if (!person.isBlocked && person.password !== body.password) {
    const wrong = (wrongPasswords.get(person) ?? 0) + 1
    wrongPasswords.set(person, wrong)
    if (wrong < WRONG_PASSWORDS) throw new Refused(403, 'invalid_grant', 'Wrong email or password.')
    person.isBlocked = true
  }
  if (person.isBlocked) {
    const text = 'Your account has been blocked after multiple consecutive login attempts.'
    throw new Refused(429, 'too_many_attempts', text)
  }
  if (person.hasLeakedPassword) {
    const text = 'This login has been blocked because your password has been leaked in another website.'
    throw new Refused(401, 'password_leaked', text)
  }
  wrongPasswords.delete(person)
  return startLogin(person, body, origin)
}

async function startLogin(person: Person, { scope = '', audience = '' }: Body, origin: string) {
  if (audience !== `${origin}/api`) throw new Refused(403, 'access_denied', `Service not found: ${audience}`)
  const login: Login = { person, scope: String(scope), audience: String(audience), current: undefined }
  const tokens = await tokensOf(login, origin)
  return login.scope.split(' ').includes('offline_access')
    ? { ...tokens, refresh_token: nextRefreshToken(login) }
    : tokens
}

function nextRefreshToken(login: Login) {
  const token = `v1.${randomBytes(32).toString('base64url')}`
  login.current = token
  logins.set(token, login)
  carry(token, login.person.id)
  return token
}

async function tokensOf({ person, scope, audience }: Login, origin: string) {
  const iss = `${origin}/`
  return {
    access_token: await signAccessToken(person, { iss, aud: audience, azp: settings.loginClientId, scope }),
    id_token: await sign({ iss, aud: settings.loginClientId, ...profileOf(person) }, person.accessTokenSeconds),
    scope,
    expires_in: person.accessTokenSeconds,
    token_type: 'Bearer',
  }
}

const profileOf = (person: Person) => ({
  sub: `auth0|${person.id}`,
  name: `+57${person.phone}`,
  email: person.email,
  email_verified: person.isEmailVerified,
})
