import { Linking } from 'react-native'
import { openURLExternally } from '.'

test.each([
  ['https://kuvo.co', true, 'opens', 'opened'],
  ['tel:123', false, 'opens', 'opened'],
  ['whatsapp://send', false, 'fails', 'handed on'],
  ['maps:here', true, 'opens', 'opened'],
  ['maps:here', false, 'opens', 'handed on'],
  ['maps:here', new Error('not declared'), 'opens', 'handed on'],
])('%s, known: %s, and the system %s: it is %s', async (address, isKnown, system, expected) => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  jest.spyOn(Linking, 'canOpenURL').mockImplementation(async () => {
    if (isKnown instanceof Error) throw isKnown
    return isKnown
  })
  const open = jest.spyOn(Linking, 'openURL')
  open.mockImplementation(() => (system === 'opens' ? Promise.resolve() : Promise.reject(new Error('no app'))))
  const fallback = jest.fn()
  await openURLExternally(address, fallback)
  expect(fallback.mock.calls).toEqual(expected === 'handed on' ? [[address]] : [])
  jest.restoreAllMocks()
})
