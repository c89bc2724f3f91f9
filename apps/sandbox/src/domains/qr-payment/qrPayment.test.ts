/*
 * Scans the till's codes with the phones of new customers, in one sandbox that the tests share.
 * The texts come from the till's page, so their order there matters: payable, expired, of another
 * network, no payment code at all. Each reading of the page makes new charges, which keeps the
 * tests apart.
 */
import { type Json, type Phone, TestSandbox } from '../../testing/sandbox.ts'

const sandbox = new TestSandbox()
beforeAll(() => sandbox.start(), 30_000)
afterAll(() => sandbox.stop())

/** The texts of the codes on the till's page, in their order there. */
async function codes() {
  const till = await (await fetch(`${sandbox.address}/till`)).text()
  return [...till.matchAll(/<input[^>]* value="([^"]*)"/g)].map(([, text = '']) => text)
}

async function customer() {
  const phone = sandbox.phone()
  await phone.logIn(await sandbox.newPerson('sofia'))
  return phone
}

async function submit(phone: Phone, qrPayload = ''): Promise<Json> {
  const mutation =
    'mutation SubmitQrPayload($input: SubmitQrPayloadInput!) { it: submitQrPayload(input: $input) { applicationId qrTransactionId } }'
  const { data, errors } = await phone.query(mutation, { input: { qrPayload } })
  // Gives the first error's code or else the mutation's answer, so that a refusal compares as a
  // plain string.
  return errors ? errors[0].extensions.code : data.it
}

test('each code that can’t be paid is refused in its own way', async () => {
  const phone = await customer()
  const [, expired, foreign, nonsense] = await codes()
  expect(await submit(phone, expired)).toBe('QR_EXPIRED')
  expect(await submit(phone, foreign)).toBe('QR_UNSUPPORTED')
  expect(await submit(phone, nonsense)).toBe('QR_INVALID')
})

test('a till’s code is one payment, however often and by whomever it is scanned', async () => {
  const [phone, stranger] = [await customer(), await customer()]
  const [code] = await codes()
  const { applicationId, ...rest } = await submit(phone, code)
  expect(await submit(phone, code)).toEqual({ applicationId, ...rest })
  // The first customer's purchase is still open, and that alone keeps others out.
  expect(await submit(stranger, code)).toBe('QR_EXPIRED')

  // Who calls it off may think again.
  await sandbox.call('POST', `/processes/${applicationId}/step`, { step: 'CHECKOUT_CLOSED' })
  // The closed process is over, so the same charge begins another one.
  const again = await submit(phone, code)
  expect(again.applicationId).not.toBe(applicationId)
  await sandbox.call('POST', `/processes/${again.applicationId}/step`, { step: 'APPLICATION_APPROVED' })
  expect(await submit(phone, code)).toBe('QR_EXPIRED')
})
