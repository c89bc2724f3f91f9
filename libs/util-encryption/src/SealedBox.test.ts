/*
 * Seals a text for one of two key pairs and tries to open it with each, through the real key
 * exchange and encryption.
 */
import { SealedBox } from './SealedBox'

test('what a public key has sealed opens with its private key alone, and only unchanged', async () => {
  const [ana, luis] = [await SealedBox.createKeys(), await SealedBox.createKeys()]
  const box = await SealedBox.seal(ana.publicKey, 'Señal ✓')
  expect(await SealedBox.open(ana.privateKey, box)).toBe('Señal ✓')
  await expect(SealedBox.open(luis.privateKey, box)).rejects.toThrow()
  // Another public key leads to another shared secret, so the tag no longer fits.
  await expect(SealedBox.open(ana.privateKey, { ...box, publicKey: luis.publicKey })).rejects.toThrow()
  expect((await SealedBox.seal(ana.publicKey, 'Señal ✓')).ciphered).not.toBe(box.ciphered)
})
