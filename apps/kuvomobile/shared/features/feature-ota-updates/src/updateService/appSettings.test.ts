/*
 * Reads the app's settings and demands a signing certificate exactly when an update address is
 * set.
 */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'

test('a phone takes updates only with the certificate that proves them ours', () => {
  const settings = readFileSync(join(__dirname, '../../../../../app/app.json'), 'utf8')
  const { updates = {} } = JSON.parse(settings).expo
  // With neither set, both sides are false and the test passes.
  expect(Boolean(updates.codeSigningCertificate)).toBe(Boolean(updates.url))
})
