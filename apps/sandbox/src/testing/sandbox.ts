/*
 * Starts the sandbox as a child process and talks to it over HTTP, in the role of the app.
 * TestSandbox owns the process and its address; start must have finished before anything is
 * called, and stop ends the process. Its phone method makes a Phone, which keeps the headers of
 * one device and sends all its requests through the sandbox's call. Logging in asks for a code,
 * reads it from the sandbox's inbox, exchanges it for tokens and opens a session, whose headers
 * then go with the phone's later requests.
 */
import { type ChildProcess, spawn } from 'node:child_process'
import { randomUUID } from 'node:crypto'
import { join } from 'node:path'
import { settings } from '../core/settings.ts'

// biome-ignore lint/suspicious/noExplicitAny: answers are judged by the tests' expectations
export type Json = any

/** A sandbox of its own on a free port, and a phone that talks to it as the app does. */
export class TestSandbox {
  #process?: ChildProcess
  address = ''

  async start() {
    const main = join(__dirname, '../main.ts')
    // Port 0 asks for any free port, so several sandboxes can run side by side. Standard output is
    // piped because the address is read from it; errors go straight to the test's own output.
    const child = spawn('node', [main], { env: { ...process.env, PORT: '0' }, stdio: ['ignore', 'pipe', 'inherit'] })
    this.#process = child
    this.address = await new Promise((resolve, reject) => {
      // Matters only until the address is known. A promise settles once, so the exit that stop
      // causes later rejects nothing.
      child.once('exit', () => reject(new Error('The sandbox ended at once')))
      child.stdout.on('data', (text) => {
        // Takes what follows "sandbox on " up to the next space. Output without that phrase is
        // passed over, and the wait goes on.
        const address = /sandbox on (\S+)/.exec(String(text))?.[1]
        if (address) resolve(address)
      })
    })
  }

  stop() {
    this.#process?.kill()
  }

  async call(method: string, path: string, body?: unknown, headers: Record<string, string> = {}) {
    const response = await fetch(this.address + path, {
      method,
      headers: { 'content-type': 'application/json', ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
    })
    const text = await response.text()
    // An empty answer stays an empty text, since JSON.parse would throw on it. Any other text has
    // to be JSON.
    return { status: response.status, headers: response.headers, body: (text && JSON.parse(text)) as Json }
  }

  newPerson = async (like: string, changes: object = {}) =>
    (await this.call('POST', '/people', { like, ...changes })).body as Json

  /**
   * Takes the first entry of the inbox for that number, and gives undefined when there is none.
   */
  lastMessage = async (to: string) =>
    (await this.call('GET', `/inbox.json?to=${encodeURIComponent(to)}`)).body[0] as Json

  phone = () => new Phone(this)
}

export class Phone {
  readonly #sandbox: TestSandbox
  /**
   * Each phone has its own copy with a new device id, so two phones count as two devices. Logging
   * in adds to this object, and tests may change it.
   */
  headers: Record<string, string> = {
    'x-kuvo-gateway-hash': settings.gatewayHash,
    'x-kuvo-device-id': randomUUID(),
    'x-kuvomobile-app-version': '1.0.0',
    'x-kuvo-device-os-name': 'android',
    'x-kuvo-device-os-version': '16',
  }

  constructor(sandbox: TestSandbox) {
    this.#sandbox = sandbox
  }

  async query(query: string, variables: object = {}, headers: Record<string, string> = {}) {
    // The name is read from the query's own text, as in "query GetLead", because faults are
    // planned by operation name. An unnamed query gives undefined, and JSON leaves the field out.
    const operationName = /(?:query|mutation) (\w+)/.exec(query)?.[1]
    const body = { operationName, query, variables }
    // Headers given for a single request win over the phone's, and aren't kept.
    return (await this.#sandbox.call('POST', '/graphql', body, { ...this.headers, ...headers })).body as Json
  }

  /**
   * The fields of the grant are spread last, so a caller can also replace the client, scope or
   * audience.
   */
  token = (body: object) =>
    this.#sandbox.call('POST', '/oauth/token', {
      client_id: settings.loginClientId,
      scope: 'openid offline_access',
      audience: `${this.#sandbox.address}/api`,
      ...body,
    })

  sendCode = (phone: string) =>
    this.#sandbox.call('POST', '/passwordless/start', {
      client_id: settings.loginClientId,
      connection: 'sms',
      phone_number: `+57${phone}`,
      send: 'code',
    })

  checkCode = (phone: string, otp: string) =>
    this.token({
      grant_type: 'http://auth0.com/oauth/grant-type/passwordless/otp',
      realm: 'sms',
      username: `+57${phone}`,
      otp,
    })

  checkPassword = (username: string, password: string) => this.token({ grant_type: 'password', username, password })

  refresh = (token: string) => this.token({ grant_type: 'refresh_token', refresh_token: token })

  /** From the phone number to a session, by one-time code; the identity provider's tokens come back. */
  async logIn({ phone }: { phone: string }) {
    await this.sendCode(phone)
    const { body: tokens } = await this.checkCode(phone, (await this.#sandbox.lastMessage(phone)).code)
    await this.openSession(tokens.access_token)
    return tokens
  }

  /**
   * Trades the identity provider's token for the backend's own, then registers a session under a
   * new id. The headers are set between the two requests, because CreateSession must already carry
   * the token and the same session id that it names in its input. Opening another session replaces
   * both headers.
   */
  async openSession(accessToken: string) {
    const login =
      'mutation Login($loginInput: LoginInput!) { login(loginInput: $loginInput) { kuvoToken user { id } } }'
    const { data } = await this.query(login, { loginInput: { accessToken, isLogin: true } })
    const sessionId = randomUUID()
    Object.assign(this.headers, { authorization: `Bearer ${data.login.kuvoToken}`, 'x-kuvo-session-id': sessionId })
    const create =
      'mutation CreateSession($input: CreateSessionInput!) { createSession(createSessionInput: $input) { success } }'
    await this.query(create, { input: { sessionId, deviceModel: 'Pixel', authType: 'OTP' } })
  }
}
