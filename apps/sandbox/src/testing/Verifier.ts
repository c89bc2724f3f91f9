/*
 * Drives the GraphQL side of an identity verification through a Phone, for tests that need
 * somebody verified or refused. A verification begins with start, which keeps its id; later
 * questions send that id along by themselves. Photos then go up through send, and decision waits
 * for the screen that follows. The phone must have the session the backend expects, as the only
 * header added here is the legal entity.
 */
import { randomUUID } from 'node:crypto'
import type { Json, Phone } from './sandbox.ts'

/**
 * Each operation gives its field the alias "it", so that ask can read any answer from the same
 * place. A new operation needs the alias too, and an $input variable.
 */
const operations = {
  start:
    'mutation StartIdentityVerification($input: StartIdentityVerificationInput!) { it: startIdentityVerification(startIdentityVerificationInput: $input) { id } }',
  find: 'query GetIdentityVerificationByReferenceId($input: GetIdentityVerificationByReferenceIdInput!) { it: getIdentityVerificationByReferenceId(getIdentityVerificationByReferenceIdInput: $input) { id } }',
  screen:
    'query GetIdentityVerificationJourneyScreen($input: GetIdentityVerificationJourneyScreenInput!) { it: getIdentityVerificationJourneyScreen(getIdentityVerificationJourneyScreenInput: $input) { screen provider fallbackProcessId } }',
  address:
    'query GetPresignedUrl($input: GetPresignedUrlInput!) { it: getPresignedUrl(getPresignedUrlInput: $input) { photoId url } }',
  acknowledge:
    'mutation AcknowledgePhoto($input: AcknowledgePhotoInput!) { it: acknowledgeIdentityVerificationPhoto(acknowledgePhotoInput: $input) { success } }',
  feedback:
    'query GetIdentityVerificationFeedback($input: GetIdentityVerificationFeedbackInput!) { it: getIdentityVerificationFeedback(getIdentityVerificationFeedbackInput: $input) { photosToRetake } }',
  session:
    'query GetVeriffSessionUrl($input: GetVeriffSessionUrlInput!) { it: getVeriffSessionUrl(getVeriffSessionUrlInput: $input) { sessionUrl } }',
  fallBack:
    'mutation TriggerIdentityVerificationFallback($input: TriggerIdentityVerificationFallbackInput!) { it: triggerIdentityVerificationFallback(triggerIdentityVerificationFallbackInput: $input) { received } }',
}

/** Takes somebody through an identity verification, as the app does. */
export class Verifier {
  id = ''
  readonly #phone: Phone
  readonly #entity: string

  constructor(phone: Phone, entity = 'SAS') {
    this.#phone = phone
    this.#entity = entity
  }

  /** The answer, or the code of the refusal. */
  async ask(operation: keyof typeof operations, input: object = {}): Promise<Json> {
    // Start and find come before the id is known, so they go without it. For the rest, the
    // caller's input is spread last and can replace the id.
    const own = operation === 'start' || operation === 'find' ? {} : { identityVerificationId: this.id }
    const headers = { 'x-legal-entity': this.#entity }
    const { data, errors } = await this.#phone.query(operations[operation], { input: { ...own, ...input } }, headers)
    return errors ? errors[0].extensions.code : data.it
  }

  async start(person: Json, request: object = {}) {
    const user = { id: person.id }
    const answer = await this.ask('start', { referenceId: randomUUID(), origin: 'ONBOARDING', user, ...request })
    // A refusal arrives as a plain string, which has no id. The id is then reset, so that later
    // steps don't go on with an earlier verification.
    this.id = answer?.id ?? ''
    return answer
  }

  /**
   * Cuts the common prefix, so FEATURE_MODULE_IDENTITY_IDV_LOADER becomes LOADER. A refused
   * question has no screen to cut, and throws.
   */
  screen = async () => (await this.ask('screen')).screen.replace('FEATURE_MODULE_IDENTITY_IDV_', '')

  /**
   * Goes through one photo with two detours: it is acknowledged before it was uploaded, and
   * uploaded twice to the same address. The result lists, in order, the early answer or refusal
   * code, both upload statuses, and the success of the last acknowledgement.
   */
  async send(photoType: string) {
    const { photoId, url } = await this.ask('address', { photoType })
    const put = () => fetch(url, { method: 'PUT', headers: { 'content-type': 'image/jpeg' }, body: 'photo' })
    const early = await this.ask('acknowledge', { photoType, photoId })
    const uploads = [(await put()).status, (await put()).status]
    return [early, ...uploads, (await this.ask('acknowledge', { photoType, photoId })).success]
  }

  async decision() {
    let screen = await this.screen()
    // Asks again without a pause while the backend still shows its loader, and ends at the first
    // other screen.
    while (screen === 'LOADER') screen = await this.screen()
    return screen
  }
}
