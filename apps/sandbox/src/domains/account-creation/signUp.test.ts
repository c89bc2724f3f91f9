/*
 * Plays whole sign-ups against a running sandbox through the same GraphQL operations an app would
 * use. `signUp` takes a new phone as far as the form with names and id; each test then creates the
 * user in its own way and follows the screen to the end. All tests share one sandbox, so each uses
 * a phone number and a national id of its own.
 */
import { createCipheriv, randomBytes } from 'node:crypto'
import { settings } from '../../core/settings.ts'
import { type Phone, TestSandbox } from '../../testing/sandbox.ts'

const sandbox = new TestSandbox()
// Gives the start up to 30 seconds in place of the test runner's default limit for hooks.
beforeAll(() => sandbox.start(), 30_000)
afterAll(() => sandbox.stop())

const START = `mutation StartAccountCreationJourney($input: StartAccountCreationJourneyInput!) {
  startAccountCreationJourney(startAccountCreationJourneyInput: $input) { journeyId, secret }
}`
const SCREEN = `query GetAccountCreationJourneyScreen($journeyId: String!) {
  getAccountCreationJourneyScreen(getAccountCreationJourneyScreenInput: { journeyId: $journeyId }) {
    screen status recipient updatedAt
  }
}`
const CREATE = `mutation CreateUser($input: CreateUserInput!) { createUser(createUserInput: $input) { received } }`
const TOKEN = `mutation GetKuvoTokenFromSecret($input: KuvoTokenFromSecretInput!) {
  getKuvoTokenFromSecret(kuvoTokenFromSecretInput: $input) { kuvoToken }
}`
/**
 * The field is spelled with "Otp" and its argument with "OTP"; both have to match the schema
 * exactly.
 */
const validate = (kind: 'Phone' | 'Email') => `mutation V($input: Validate${kind}OtpForAccountCreationInput!) {
  validate${kind}OtpForAccountCreation(validate${kind}OTPForAccountCreationInput: $input) { received }
}`
const SEND_EMAIL = `mutation S($input: SendEmailOTPForAccountCreationJourneyInput!) {
  sendEmailOTPForAccountCreationJourney(sendEmailOTPForAccountCreationInput: $input) { received }
}`

/** Up to the form with names and id, as somebody who has never been here. */
async function signUp(phone: Phone, number: string, includesPasswordInJourney: boolean) {
  const started = await phone.query(START, { input: { phoneNumber: `+57${number}`, includesPasswordInJourney } })
  const { journeyId, secret } = started.data.startAccountCreationJourney
  const screen = async () => (await phone.query(SCREEN, { journeyId })).data.getAccountCreationJourneyScreen
  const send = (query: string, input: object) => phone.query(query, { input: { journeyId, ...input } })

  const before = await screen()
  expect(before.recipient).toBe('PHONE')
  // `updatedAt` counts in milliseconds. Without the pause the wrong code could be handled within
  // the same one, and the comparison of the times below would fail by chance.
  await new Promise((resolve) => setTimeout(resolve, 5))
  // A wrong code is received like a right one; only the renewed time on the unchanged screen tells
  // of it.
  expect((await send(validate('Phone'), { otp: 'wrong' })).data.validatePhoneOtpForAccountCreation.received).toBe(true)
  const after = await screen()
  expect(after.screen).toBe(before.screen)
  expect(after.updatedAt).not.toBe(before.updatedAt)

  // No code was asked for here: starting the journey has sent it, to the number without its
  // country prefix.
  await send(validate('Phone'), { otp: (await sandbox.lastMessage(number)).code })
  const email = `${number}@correo.test`
  await send(SEND_EMAIL, { email })
  await send(validate('Email'), { otp: (await sandbox.lastMessage(email)).code })
  expect((await screen()).screen).toBe('FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_UNIQUE_PROFILE')
  return { journeyId, secret, screen, send }
}

/**
 * Leaves out the middle names and the second last name, which are optional and become empty
 * strings.
 */
const user = (nationalIdNumber: string) => ({
  firstName: 'Marta',
  firstLastName: 'Agüero',
  nationalIdType: 'CC',
  nationalIdNumber,
  legalConsents: [{ type: 'TERMS', legalEntity: 'SAS' }],
})

test('a sign-up ends in a person who is logged in by the journey’s secret, once and not early', async () => {
  const phone = sandbox.phone()
  const { journeyId, secret, screen, send } = await signUp(phone, '3111111111', false)
  const exchange = async () => (await phone.query(TOKEN, { input: { journeyId, secret } })).data?.getKuvoTokenFromSecret
  await send(CREATE, user('1111111111'))
  // Too early: no screen query has followed yet, so the journey is still at CREATING_USER and the
  // secret is refused.
  expect(await exchange()).toBeUndefined()
  // The two queries differ on purpose: the first still reports the creation, the second completes
  // it. One more or one fewer before the exchange would change what is tested.
  expect((await screen()).status).toBe('CREATING_USER')
  expect((await screen()).screen).toBe('FEATURE_JOURNEY_AUTHENTICATED_HOME')
  expect((await exchange())?.kuvoToken).toMatch(/^eyJ/)
  // The same secret again, now refused because it has been used.
  expect(await exchange()).toBeUndefined()
  await sandbox.phone().logIn({ phone: '3111111111' })
})

test('the password of a sign-up arrives encrypted and opens the account', async () => {
  const phone = sandbox.phone()
  const { screen, send } = await signUp(phone, '3222222222', true)
  const iv = randomBytes(12)
  const cipher = createCipheriv('aes-256-gcm', Buffer.from(settings.userInformationKey, 'base64'), iv)
  // `final` has to run before `getAuthTag` on the next line, since GCM has its tag only once the
  // encryption is finished.
  const password = Buffer.concat([cipher.update('Clave1234*'), cipher.final()]).toString('base64')
  const encrypted = { password, iv: iv.toString('base64'), authTag: cipher.getAuthTag().toString('base64') }
  // The journey was started with a password, so a user without one is refused. That happens before
  // the status changes, which is why the next request can use the same journey and id.
  expect((await send(CREATE, user('1222222222'))).errors).toHaveLength(1)
  await send(CREATE, { ...user('1222222222'), password: encrypted })
  // Two queries take the journey from CREATING_USER to COMPLETED.
  await screen()
  await screen()
  expect((await phone.checkPassword('1222222222', 'Clave1234*')).status).toBe(200)
})

test('an id that belongs to somebody ends in the creation error', async () => {
  const ana = await sandbox.newPerson('ana')
  const { screen, send } = await signUp(sandbox.phone(), '3333333333', false)
  // Ana's id is taken, yet the mutation itself reports nothing of it.
  await send(CREATE, user(ana.nationalId))
  // The first query only reports that the user is being created; the failure shows in the second.
  await screen()
  expect((await screen()).screen).toBe('FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_CREATION_ERROR')
})
