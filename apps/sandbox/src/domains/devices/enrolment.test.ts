import { randomUUID } from 'node:crypto'
import { TestSandbox } from '../../testing/sandbox.ts'
import { Verifier } from '../../testing/Verifier.ts'

const sandbox = new TestSandbox()
beforeAll(() => sandbox.start(), 30_000)
afterAll(() => sandbox.stop())

const REGISTER = `mutation RegisterSecureDevice($input: RegisterSecureDeviceInput!) {
  registerSecureDevice(registerSecureDeviceInput: $input) { isEnrolled }
}`
const CHECK =
  'query IsDeviceEnrolledForCurrentUser($deviceId: ID!) { isDeviceEnrolledForCurrentUser(deviceId: $deviceId) }'
test.each([
  ['ana', [true, true]],
  ['camila', [false, true]],
  ['jorge', [false, false]],
])('a passed identity verification, and nothing less, enrols the phone of %s', async (like, checks) => {
  const person = await sandbox.newPerson(like, { identityReviewSeconds: 0 })
  const phone = sandbox.phone()
  await phone.logIn(person)
  const deviceId = randomUUID()
  const isEnrolled = async () => (await phone.query(CHECK, { deviceId })).data.isDeviceEnrolledForCurrentUser

  const device = { deviceId, deviceName: 'Pixel', deviceModel: 'Pixel 9', installedAt: '2025-01-01' }
  await phone.query(REGISTER, { input: device }, { 'x-kuvo-idempotency-key': randomUUID() })
  expect(await isEnrolled()).toBe(false)

  const verifier = new Verifier(phone)
  await verifier.start(person, { origin: 'ENROLL_SECURE_DEVICE', type: 'SOFT' })
  expect(await isEnrolled()).toBe(false)
  await verifier.send('SELFIE')
  expect(await verifier.decision()).toBe('APPROVED_APPLICATION')
  expect([await isEnrolled(), await isEnrolled()]).toEqual(checks)
})
