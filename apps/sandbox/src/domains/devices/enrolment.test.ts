import { randomUUID } from 'node:crypto'
import { TestSandbox } from '../../testing/sandbox.ts'

const sandbox = new TestSandbox()
beforeAll(() => sandbox.start(), 30_000)
afterAll(() => sandbox.stop())

const REGISTER = `mutation RegisterSecureDevice($input: RegisterSecureDeviceInput!) {
  registerSecureDevice(registerSecureDeviceInput: $input) { isEnrolled }
}`
const CHECK =
  'query IsDeviceEnrolledForCurrentUser($deviceId: ID!) { isDeviceEnrolledForCurrentUser(deviceId: $deviceId) }'
const VERIFY = `mutation StartIdentityVerification($input: StartIdentityVerificationInput!) {
  startIdentityVerification(startIdentityVerificationInput: $input) { id }
}`
const RESULT = `query GetIdentityVerificationResult($input: GetIdentityVerificationResultInput!) {
  getIdentityVerificationResult(getIdentityVerificationResultInput: $input) { status }
}`

test.each([
  ['ana', [true, true]],
  ['camila', [false, true]],
  ['jorge', [false, false]],
])('a passed identity verification, and nothing less, enrols the phone of %s', async (like, checks) => {
  const person = await sandbox.newPerson(like)
  const phone = sandbox.phone()
  await phone.logIn(person)
  const deviceId = randomUUID()
  const isEnrolled = async () => (await phone.query(CHECK, { deviceId })).data.isDeviceEnrolledForCurrentUser

  const device = { deviceId, deviceName: 'Pixel', deviceModel: 'Pixel 9', installedAt: '2025-01-01' }
  await phone.query(REGISTER, { input: device }, { 'x-kuvo-idempotency-key': randomUUID() })
  expect(await isEnrolled()).toBe(false)

  const referenceId = randomUUID()
  const entity = { 'x-legal-entity': 'SAS' }
  const request = { referenceId, origin: 'ENROLL_SECURE_DEVICE', type: 'HARD', user: { id: person.id } }
  await phone.query(VERIFY, { input: request }, entity)
  expect(await isEnrolled()).toBe(false)
  const result = await phone.query(RESULT, { input: { referenceId } }, entity)
  expect(result.data.getIdentityVerificationResult.status).toBe('APPROVED')
  expect([await isEnrolled(), await isEnrolled()]).toEqual(checks)
})
