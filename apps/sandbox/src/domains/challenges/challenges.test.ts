import { randomUUID } from 'node:crypto'
import { type Json, type Phone, TestSandbox } from '../../testing/sandbox.ts'

const sandbox = new TestSandbox()
beforeAll(() => sandbox.start(), 30_000)
afterAll(() => sandbox.stop())

async function phoneOf(like: string) {
  const phone = sandbox.phone()
  await phone.logIn(await sandbox.newPerson(like))
  return phone
}

const challenges = `{ getClientChallenges { challenges {
  id status benefitGrantingStrategy { type } challengeAccomplishBenefits { status benefit { id type } }
} } }`
const grant = `mutation Grant($input: GrantChallengeBenefitInput!) { grantChallengeBenefit(input: $input) { success } }`

const challengesOf = async (phone: Phone) => (await phone.query(challenges)).data.getClientChallenges.challenges

async function grantTo(phone: Phone, challenge: Json, offer = 0) {
  const benefitId = challenge.challengeAccomplishBenefits[offer].benefit.id
  const input = { clientChallengeId: challenge.id, benefitId }
  const { data, errors } = await phone.query(grant, { input }, { 'x-kuvo-idempotency-key': randomUUID() })
  return errors?.[0].extensions.code ?? data.grantChallengeBenefit.success
}

test('a prize is granted once, and only the one that was chosen', async () => {
  const olga = await phoneOf('olga')
  const [, choice, running] = await challengesOf(olga)
  expect(await grantTo(olga, running)).toBe('NOT_GRANTABLE')
  expect(await grantTo(olga, choice, 1)).toBe(true)
  expect(await grantTo(olga, choice, 1)).toBe(true)
  expect(await grantTo(olga, choice, 2)).toBe('ALREADY_GRANTED')
  const after = (await challengesOf(olga))[1]
  expect(after.status).toBe('ACCOMPLISHED')
  expect(after.challengeAccomplishBenefits.map(({ status }: Json) => status)).toEqual(['BLOCKED', 'GRANTED', 'BLOCKED'])
})

test('some prizes are refused, and some show up late', async () => {
  const [samuel, irene] = await Promise.all([phoneOf('samuel'), phoneOf('irene')])
  expect(await grantTo(samuel, (await challengesOf(samuel))[0])).toBe(false)
  expect(await grantTo(irene, (await challengesOf(irene))[0])).toBe(true)
  expect((await challengesOf(irene))[0].status).toBe('GRANTING_USER_ACTION_REQUIRED')
})
