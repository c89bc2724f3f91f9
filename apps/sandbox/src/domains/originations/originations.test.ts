import { type Json, type Phone, TestSandbox } from '../../testing/sandbox.ts'
import { Verifier } from '../../testing/Verifier.ts'

const sandbox = new TestSandbox()
beforeAll(() => sandbox.start(), 30_000)
afterAll(() => sandbox.stop())

const stages = {
  acceptPrivacyPolicy: 'PrivacyPolicyAcceptanceInput',
  updatePersonalInformation: 'UpdatePersonalInformationInput',
  confirmNationalIdentificationExpedition: 'ConfirmNationalIdentificationExpeditionInput',
  validateBasicIdentity: 'BasicIdentityValidationInput',
  updateDeviceInformation: 'DeviceInformationUpdateInput',
  updatePreapprovalSurvey: 'UpdatePreapprovalSurveyInput',
}

class Applicant {
  readonly phone: Phone
  id = ''
  token = ''
  constructor(phone: Phone) {
    this.phone = phone
  }

  async apply() {
    const create = 'mutation CreateApplication { it: createApplication { kuvoToken applicationId } }'
    const { data } = await this.phone.query(create)
    this.id = data.it.applicationId
    this.token = data.it.kuvoToken
    return data.it
  }

  async read(token = this.token): Promise<Json> {
    const query = `query GetApplicationScreen($input: GetApplicationScreenInput!) {
      it: getApplicationScreen(input: $input) { journey { currentScreen stageName } loan { amount type } }
    }`
    const { data, errors } = await this.phone.query(query, { input: { applicationId: this.id, token } })
    return errors ? errors[0].extensions.code : data.it
  }

  screen = async () => (await this.read()).journey.currentScreen.replace('FEATURE_MODULE_ORIGINATIONS_', '')

  /** True, false, or the code of the refusal. */
  async send(stage: keyof typeof stages, input: object) {
    const query = `mutation Send($input: ${stages[stage]}!) { it: ${stage}(input: $input) { success } }`
    const own = { applicationId: this.id, originationsToken: this.token }
    const { data, errors } = await this.phone.query(query, { input: { ...own, ...input } })
    return errors ? errors[0].extensions.code : data.it.success
  }

  async until(wanted: string) {
    while ((await this.screen()) !== wanted) await new Promise((resolve) => setTimeout(resolve, 50))
  }
}

async function applicantLike(like: string) {
  const person = await sandbox.newPerson(like, { creditDecisionSeconds: 0, identityReviewSeconds: 0 })
  const phone = sandbox.phone()
  await phone.logIn(person)
  return { person, applicant: new Applicant(phone) }
}

const device = { ipAddress: '190.0.0.1', userAgent: 'Android 16', blackboxId: '0400' }

test('an application goes from screen to screen, none can be left out, and its offer is there to stay', async () => {
  const { person, applicant } = await applicantLike('zoe')
  const first = await applicant.apply()
  expect(await applicant.apply()).toEqual(first)
  expect(await applicant.read('other')).toBe('FORBIDDEN')

  const born = { gender: 'F', birthday: '1996-02-29' }
  expect(await applicant.send('updatePersonalInformation', born)).toBe('CONFLICT')
  await applicant.send('acceptPrivacyPolicy', { isMarketingOptIn: true })
  expect(await applicant.send('updatePersonalInformation', { ...born, birthday: '2020-01-01' })).toBe(false)
  await applicant.send('updatePersonalInformation', born)
  const confirm = (nationalIdentificationExpeditionDate: string) =>
    applicant.send('confirmNationalIdentificationExpedition', { nationalIdentificationExpeditionDate })
  expect(await confirm('2004-03-10')).toBe(false)
  expect(await confirm('2014-03-10')).toBe(true)
  expect(await applicant.screen()).toBe('PERSONAL_INFORMATION_VALIDATION')
  await applicant.send('updatePersonalInformation', born)
  await applicant.send('updateDeviceInformation', device)

  await applicant.until('IDV')
  const verifier = new Verifier(applicant.phone)
  verifier.id = (await verifier.ask('find', { referenceId: applicant.id })).id
  for (const photo of ['FRONT', 'BACK', 'SELFIE']) await verifier.send(photo)
  await applicant.until('PRE_APPROVAL_SURVEY_CO')
  await applicant.send('updatePreapprovalSurvey', { requestedAmount: 7_000_000 })
  await applicant.until('PRE_APPROVAL_SUMMARY_ZUVERI')
  expect((await applicant.read()).loan).toEqual({ amount: 7_000_000, type: 'ZUVERI' })
  const { role, preapprovalAmount } = (await sandbox.call('GET', `/people/${person.id}`)).body
  expect([role, preapprovalAmount]).toEqual(['PREAPPROVED_USER', 7_000_000])
})

test('whoever was refused, or came back too late, can apply again once they know it', async () => {
  const { applicant } = await applicantLike('elkin')
  const expired = await applicant.apply()
  expect(await applicant.apply()).toEqual(expired)
  expect(await applicant.screen()).toBe('EXPIRED_APPLICATION')
  expect((await applicant.apply()).applicationId).not.toBe(expired.applicationId)
  expect(await applicant.screen()).toBe('PRIVACY_POLICY_CO')
})

test('whom an earlier offer has made known is asked for their card’s date and their surname', async () => {
  const { person, applicant } = await applicantLike('fabio')
  await applicant.apply()
  await applicant.send('acceptPrivacyPolicy', { isMarketingOptIn: true })
  const identify = (firstLastName: string) =>
    applicant.send('validateBasicIdentity', { firstLastName, nationalIdentificationExpeditionDate: '2014-03-10' })
  expect(await identify('Otro')).toBe(false)
  expect(await identify(` ${person.firstLastName.toUpperCase()}`)).toBe(true)
  expect(await applicant.screen()).toBe('DEVICE_INFORMATION_CO')
})
