/*
 * Calls the contact handlers and reads which addresses reach `Linking.openURL`. The system is
 * settled when the modules load, so `supportOn` loads them afresh with its mocks for each test,
 * and hands back the handlers together with `opened`, which waits for the calls.
 */
import { Linking } from 'react-native'

/** The chat as it opens on a phone of this system, where some addresses can't be opened. */
function supportOn(system: 'android' | 'ios', canOpen = (_address: string) => true) {
  jest.spyOn(console, 'error').mockImplementation()
  const openURL = jest.spyOn(Linking, 'openURL').mockReset()
  openURL.mockImplementation(async (address) => {
    if (!canOpen(address)) throw new Error('No app for it')
  })
  let door = {} as typeof import('.')
  jest.isolateModules(() => {
    // The fresh modules get this very `Linking`, since the spy sits on it; another copy would go
    // unnoticed.
    jest.doMock('react-native', () => ({ Linking }))
    jest.doMock('@kuvo/utils', () => ({
      openURLExternally: jest.requireActual('@kuvo/utils').openURLExternally,
      isAndroid: system === 'android',
    }))
    door = require('.')
  })
  const opened = async (times: number) => {
    // The handlers return nothing to await, so the event loop turns until enough calls have come
    // in. With too few, the test runs into its timeout.
    while (openURL.mock.calls.length < times) await new Promise((resolve) => setImmediate(resolve))
    return openURL.mock.calls.map(([address]) => address)
  }
  return { ...door.useContactSupport(), opened }
}

test('each company has its own chat; without the app for it, the web takes over', async () => {
  const { channels, handleWhatsappContactCF, opened } = supportOn('android', (address) => address.startsWith('http'))
  expect(channels.kuvo_whatsapp_cf).not.toBe(channels.kuvo_whatsapp)
  handleWhatsappContactCF({ text: 'Hola, ¿me ayudan?', source: undefined })
  // `source` is undefined and so stays out of the query, while the message is percent-encoded.
  const query = `send?phone=${channels.kuvo_whatsapp_cf}&text=Hola%2C%20%C2%BFme%20ayudan%3F`
  const [app, web] = await opened(2)
  expect(app).toBe(`whatsapp://${query}`)
  expect(web).toMatch(/^http/)
  expect(web?.endsWith(`/${query}`)).toBe(true)
})

test('an iPhone opens the web link alone, and e-mail goes to the company’s address', async () => {
  const { channels, handleWhatsappContact, handleEmailContact, opened } = supportOn('ios')
  handleWhatsappContact()
  handleEmailContact()
  const [chat, mail] = await opened(2)
  expect(chat).toMatch(new RegExp(`^http.*/send\\?phone=${channels.kuvo_whatsapp}$`))
  expect(mail).toBe(`mailto:${channels.kuvo_email}`)
})
