/*
 * Checks the sandbox itself over HTTP: one-time codes, refresh tokens, the wording of refusals,
 * planned faults and idempotency keys. One sandbox process serves all the tests here, so they keep
 * apart by making their own people, each with a phone of their own. Phone methods send what the
 * app would send, while sandbox.call reaches the sandbox's own controls, such as faults and
 * expiry, without a phone's headers. The order of steps inside a test matters, because codes,
 * tokens and faults get used up.
 */
import { randomUUID } from 'node:crypto'
import { Envs } from '@kuvo/util-environment'
import { settings } from './core/settings.ts'
import { type Json, TestSandbox } from './testing/sandbox.ts'

const sandbox = new TestSandbox()
// A whole Node process has to come up before the first test, hence the longer limit of 30 seconds.
beforeAll(() => sandbox.start(), 30_000)
afterAll(() => sandbox.stop())

const GET_ME = 'query GetLead { me { id firstName phoneNumber } }'

test('the app and the sandbox hold the same keys', () => {
  expect(settings).toEqual({
    gatewayHash: Envs.API_GATEWAY_HASH,
    userInformationKey: Envs.USER_INFORMATION_ENCRYPTION_KEY,
    loginClientId: Envs.LOGIN_AUTH0_CLIENT_ID_CO,
  })
})

test('a code opens a session once; wrong codes end in a refusal', async () => {
  const ana = await sandbox.newPerson('ana')
  const phone = sandbox.phone()
  await phone.sendCode(ana.phone)
  const { code } = await sandbox.lastMessage(ana.phone)
  // The wrong code must never equal the real one by chance: if the message says 000000, 111111 is
  // sent, and 000000 in all other cases.
  const wrong = code === '000000' ? '111111' : '000000'
  expect(await phone.checkCode(ana.phone, wrong)).toMatchObject({
    status: 403,
    body: { error: 'invalid_grant', error_description: 'Wrong phone number or verification code.' },
  })
  const { body: tokens } = await phone.checkCode(ana.phone, code)
  // The code was right a moment ago. It is refused now because it has been used.
  expect((await phone.checkCode(ana.phone, code)).status).toBe(403)
  await phone.openSession(tokens.access_token)
  expect((await phone.query(GET_ME)).data.me).toEqual({ id: ana.id, firstName: 'Ana', phoneNumber: `+57${ana.phone}` })

  // The first code is spent, so the count of wrong attempts starts with a new one: two attempts
  // pass unjudged, and the third must name the limit.
  await phone.sendCode(ana.phone)
  for (const _ of [1, 2]) await phone.checkCode(ana.phone, 'wrong')
  expect((await phone.checkCode(ana.phone, 'wrong')).body.error_description).toContain('maximum number of attempts')
})

test('a used refresh token never works again, and ends what came after it', async () => {
  const phone = sandbox.phone()
  const first = await phone.logIn(await sandbox.newPerson('ana'))
  const { body: second } = await phone.refresh(first.refresh_token)
  const { body: third } = await phone.refresh(second.refresh_token)
  expect(third.refresh_token).toBeTruthy()
  // The first token goes first on purpose. It was already exchanged, and showing it again ends the
  // third as well, though the third has not been used yet.
  for (const { refresh_token } of [first, third]) {
    expect(await phone.refresh(refresh_token)).toMatchObject({
      status: 403,
      body: { error_description: 'Unknown or invalid refresh token.' },
    })
  }
})

test('refusals of tokens and headers come as the backend words them', async () => {
  const ana = await sandbox.newPerson('ana')
  const phone = sandbox.phone()
  // Gives each error's code, or its message where it has no code. Without errors the result is
  // undefined, not an empty list, which is what the logged-in case expects.
  const codes = async () =>
    (await phone.query(GET_ME)).errors?.map(({ message, extensions }: Json) => extensions?.code ?? message)
  expect(await codes()).toEqual(['UNAUTHENTICATED'])
  await phone.logIn(ana)
  expect(await codes()).toBeUndefined()
  await sandbox.call('POST', `/people/${ana.id}/expire-tokens`)
  expect(await codes()).toEqual(['jwt expired'])
  // A direct call carries none of the phone's headers, the gateway hash among them, so it is
  // refused with an HTTP status and not with a GraphQL error.
  const { status } = await sandbox.call('POST', '/graphql', { query: '{ sandbox }' })
  expect(status).toBe(403)
})

test('a fault strikes the one operation of the one person, as often as it was told to', async () => {
  const [ana, other] = [await sandbox.newPerson('ana'), await sandbox.newPerson('ana')]
  const [phone, otherPhone] = [sandbox.phone(), sandbox.phone()]
  await Promise.all([phone.logIn(ana), otherPhone.logIn(other)])
  const fail = (fault: object) => sandbox.call('POST', `/people/${ana.id}/faults`, { operation: 'GetLead', ...fault })

  await fail({ kind: 'error', code: 'UNAUTHENTICATED', times: 2 })
  // Another person's GetLead and this person's other operation run before the faulty ones. If
  // either used up the fault, the two failures expected below would fall short.
  expect((await otherPhone.query(GET_ME)).errors).toBeUndefined()
  expect((await phone.query('query Other { me { id } }')).errors).toBeUndefined()
  for (const _ of [1, 2]) expect((await phone.query(GET_ME)).errors[0].extensions.code).toBe('UNAUTHENTICATED')

  // Without "times" a fault strikes once. That is why the partial answer doesn't come back in the
  // next query, and why the query after the dropped connection succeeds.
  await fail({ kind: 'partial', path: 'me.firstName' })
  expect(await phone.query(GET_ME)).toMatchObject({ data: { me: { id: ana.id, firstName: null } }, errors: [{}] })
  await fail({ kind: 'drop' })
  await expect(phone.query(GET_ME)).rejects.toThrow()
  expect((await phone.query(GET_ME)).errors).toBeUndefined()

  // Somebody who isn't logged in is known by what they send.
  await sandbox.call('POST', `/people/${ana.id}/faults`, { operation: 'SendCode', kind: 'http', status: 500 })
  // New phones without a session: the fault finds its person by the phone number in the request.
  // The second call shows that it was spent on the first.
  expect((await sandbox.phone().sendCode(ana.phone)).status).toBe(500)
  expect((await sandbox.phone().sendCode(ana.phone)).status).toBe(200)
})

test('what was done before its answer got lost is not done again under the same key', async () => {
  const ana = await sandbox.newPerson('ana')
  const phone = sandbox.phone()
  await phone.logIn(ana)
  const register = (deviceId: string, key: string) =>
    phone.query(
      'mutation RegisterSecureDevice($input: RegisterSecureDeviceInput!) { registerSecureDevice(registerSecureDeviceInput: $input) { deviceId isEnrolled } }',
      { input: { deviceId, deviceName: 'Pixel', deviceModel: 'Pixel 9', installedAt: '2025-01-01' } },
      { 'x-kuvo-idempotency-key': key },
    )
  const key = randomUUID()
  await sandbox.call('POST', `/people/${ana.id}/faults`, { operation: 'RegisterSecureDevice', kind: 'lost' })
  // The connection fails, yet the device has been registered. The repeat with the same key and
  // input then gets the answer that was lost.
  await expect(register('device-1', key)).rejects.toThrow()
  expect((await register('device-1', key)).data.registerSecureDevice).toEqual({
    deviceId: 'device-1',
    isEnrolled: false,
  })
  // A key belongs to the input it was first sent with, so another device under the same key is
  // refused and not answered with the first device's result.
  expect((await register('device-2', key)).errors[0].extensions.code).toBe('IDEMPOTENCY_KEY_REUSED')
  expect((await register('device-2', '')).errors[0].extensions.code).toBe('BAD_USER_INPUT')
})
