import { Installation } from './Installation'
import { isAllowedWebPage } from './isAllowedWebPage'

const hosts = ['kuvo.example', '127.0.0.1']

test.each([
  ['https://kuvo.example/pp?next=https://other.example', true],
  ['https://ayuda.kuvo.example', true],
  [`${Installation.SANDBOX_URL}/web/pp`, true],
  ['http://kuvo.example', false],
  ['http://127.0.0.1:1/', false],
  ['https://notkuvo.example', false],
  ['https://kuvo.example.other.example', false],
  ['https://kuvo.example@other.example', false],
  ['https://ana@kuvo.example', false],
  ['https://other.example\\.kuvo.example', false],
  ['https:\\\\kuvo.example', false],
  [' https://kuvo.example', false],
  ['javascript://kuvo.example/%0aalert(1)', false],
  ['file://kuvo.example/etc', false],
  ['/pp', false],
  ['', false],
])('%s may show inside the app: %s', (address, isAllowed) => expect(isAllowedWebPage(address, hosts)).toBe(isAllowed))

test('an empty setting allows nothing', () => {
  expect(isAllowedWebPage('https://other.example./', ['kuvo.example', ''])).toBe(false)
})

test('the local backend may go by the name that a payment page needs, in a sandbox only', () => {
  const page = 'http://localhost:4000/pago'
  expect(isAllowedWebPage(page, 'any')).toBe(true)
  expect(isAllowedWebPage('http://localhost:4001/pago', 'any')).toBe(false)

  const setting = jest.replaceProperty(Installation, 'SANDBOX_URL', '')
  expect(isAllowedWebPage(page, 'any')).toBe(false)
  expect(isAllowedWebPage('http://127.0.0.1:4000/pago', 'any')).toBe(false)
  setting.restore()
})

test('a checkout may lead to any host, but only safely', () => {
  expect(isAllowedWebPage('https://bank.example/pay', 'any')).toBe(true)
  expect(isAllowedWebPage('http://bank.example/pay', 'any')).toBe(false)
})
