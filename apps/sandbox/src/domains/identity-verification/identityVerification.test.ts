import { randomUUID } from 'node:crypto'
import { TestSandbox } from '../../testing/sandbox.ts'
import { Verifier } from '../../testing/Verifier.ts'

const sandbox = new TestSandbox()
beforeAll(() => sandbox.start(), 30_000)
afterAll(() => sandbox.stop())

async function verifierLike(like: string, settings: object = {}) {
  const person = await sandbox.newPerson(like, { identityReviewSeconds: 0, ...settings })
  const phone = sandbox.phone()
  await phone.logIn(person)
  return { person, phone, verifier: new Verifier(phone) }
}

/** Refused before it arrived, taken in once, acknowledged. */
const sent = ['BAD_USER_INPUT', 200, 403, true]

test.each([
  ['passes', undefined, ['FRONT', 'BACK', 'SELFIE'], 'APPROVED_APPLICATION'],
  ['fails', 'SOFT', ['SELFIE'], 'REJECTED_APPLICATION'],
])('a verification that %s moves only by photos that arrived', async (identityVerification, type, photos, end) => {
  const { person, verifier } = await verifierLike('ana', { identityVerification })
  await verifier.start(person, { type })
  for (const photo of photos) {
    expect(await verifier.screen()).toBe(`${photo}_PHOTO`)
    expect(await verifier.send(photo)).toEqual(sent)
  }
  expect(await verifier.decision()).toBe(end)
  expect(await verifier.ask('address', { photoType: 'FRONT' })).toBe('CONFLICT')
})

test('nobody starts or reads what isn’t theirs, nor under the other company', async () => {
  const [{ person, phone, verifier }, other] = await Promise.all([verifierLike('ana'), verifierLike('ana')])
  expect(await verifier.start(other.person)).toBe('FORBIDDEN')
  expect(await verifier.start(person, { origin: 'DEPOSITS_CARDS_MANAGEMENT' })).toBe('BAD_USER_INPUT')
  const { id } = await verifier.start(person)
  for (const stranger of [other.verifier, new Verifier(phone, 'CF')]) {
    stranger.id = id
    expect(await stranger.ask('screen')).toBe('NOT_FOUND')
  }
})

test('a credit application has its verification beforehand, the opening of an account has none', async () => {
  const { phone, verifier } = await verifierLike('ana')
  const referenceId = `application-${randomUUID()}`
  const first = await verifier.ask('find', { referenceId })
  expect(first.id).toBeTruthy()
  expect(await verifier.ask('find', { referenceId })).toEqual(first)
  expect(await new Verifier(phone, 'CF').ask('find', { referenceId })).toBeNull()
})

test('a black photo is told once and taken again; only the bad photo is asked for a second time', async () => {
  const black = await verifierLike('ana', { identityPhotos: 'first-black' })
  await black.verifier.start(black.person, { type: 'SOFT' })
  await black.verifier.send('SELFIE')
  expect([await black.verifier.screen(), await black.verifier.screen()]).toEqual(['BLACK_PHOTO_ERROR', 'SELFIE_PHOTO'])

  const { person, verifier } = await verifierLike('emilia')
  await verifier.start(person)
  for (const photo of ['FRONT', 'BACK', 'SELFIE']) await verifier.send(photo)
  expect(await verifier.decision()).toBe('RECHECK_PHOTO')
  expect(await verifier.ask('feedback')).toEqual({ photosToRetake: ['BACK'] })
  expect(await verifier.ask('address', { photoType: 'FRONT' })).toBe('CONFLICT')
  expect(await verifier.send('BACK')).toEqual(sent)
  expect(await verifier.decision()).toBe('APPROVED_APPLICATION')
})

test('the vendor’s verification is taken over once by our own photos', async () => {
  const { person, verifier } = await verifierLike('gabriel')
  await verifier.start(person)
  expect(await verifier.screen()).toBe('VERIFF_LOADER')
  const sessions = [await verifier.ask('session'), await verifier.ask('session')]
  expect(sessions[0].sessionUrl).not.toBe(sessions[1].sessionUrl)

  const why = { fallbackType: 'SESSION', reason: 'broken' }
  for (const _ of [1, 2]) expect(await verifier.ask('fallBack', why)).toEqual({ received: true })
  const { fallbackProcessId } = await verifier.ask('screen')
  verifier.id = fallbackProcessId
  expect(await verifier.ask('screen')).toEqual({
    screen: 'FEATURE_MODULE_IDENTITY_IDV_FRONT_PHOTO',
    provider: 'KUVO',
    fallbackProcessId: null,
  })
})
