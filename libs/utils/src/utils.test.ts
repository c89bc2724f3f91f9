import { Envs } from '@kuvo/util-environment'
import { fakeServer } from '@kuvo/util-fake-server'
import {
  calculateCartSellerTotal,
  calculatePercentageDiff,
  calculateUsedPercentage,
  capitalizeFullName,
  decodeSpecialChars,
  findCartSellerBySlug,
  formatAppVersionToSemVer,
  getCoordinatesFromDirection,
  getErrorMessage,
  getUrlDomain,
  getUserIp,
  hiddenNequiPhoneNumber,
  joinRegistries,
  numberToPercentage,
  removeCharactersFromText,
  replaceTemplateValues,
  withTimeout,
} from '.'

const server = fakeServer()
const quietConsole = () => jest.spyOn(console, 'error').mockImplementation(() => {})
afterEach(() => jest.restoreAllMocks())

test.each<[unknown, unknown]>([
  [calculatePercentageDiff(100, 80), 20],
  [calculatePercentageDiff(1000, 975), 3],
  [calculatePercentageDiff(1000, 1025), -2],
  [calculatePercentageDiff(0, 80), 0],
  [calculateUsedPercentage(0, 0), 0],
  [numberToPercentage(0.25), '25%'],
  [numberToPercentage(0), '0%'],
  [numberToPercentage(0.1234, 2), '12.34%'],
  [numberToPercentage(0.05, 2), '5.00%'],
  [numberToPercentage(0.285), '29%'],
  [capitalizeFullName('  JUAN  pérez-gil '), 'Juan Pérez-Gil'],
  [capitalizeFullName('   '), ''],
  [removeCharactersFromText('Av 5 # 10-20'), 'Av 5  1020'],
  [removeCharactersFromText('a-m-z', 'a-z', '_'), '__m__'],
  [
    replaceTemplateValues('{{amount}}{{amount}} {{ amount }} {{constructor}}', { amount: '$ 5' }),
    '$ 5$ 5 {{ amount }} ',
  ],
  [formatAppVersionToSemVer('1'), '1.0.0'],
  [formatAppVersionToSemVer('1.2.3.4'), '1.2.3'],
  [formatAppVersionToSemVer(''), '.0.0'],
  [getUrlDomain('https://www.kuvo.co/a//b'), 'kuvo.co'],
  [getUrlDomain('https://kuvo.co:80?x=1'), 'kuvo.co:80?x=1'],
  [getUrlDomain('kuvo.co'), undefined],
  [getUrlDomain('https://'), undefined],
  [hiddenNequiPhoneNumber('1234567890'), '(***) *** 7890'],
  [hiddenNequiPhoneNumber('1234567890', true), '(+57) *** *** 7890'],
  [getErrorMessage(new Error('lost')), 'lost'],
  [getErrorMessage({ message: 'refused' }), 'refused'],
  [getErrorMessage('text'), 'text'],
  [getErrorMessage({ code: 1 }), '{"code":1}'],
  [getErrorMessage(undefined), 'Unknown error'],
])('%j is %j', (result, expected) => {
  expect(result).toEqual(expected)
})

test('a registry of several reads nothing before its first use', () => {
  const read: string[] = []
  const screens = {
    get Home() {
      return read.push('Home')
    },
  }
  const joined = joinRegistries(screens, { Other: 7 })
  expect([read.length, joined.Home, joined.Other]).toEqual([0, 1, 7])
})

test('sums what a seller’s items cost', () => {
  const items = [
    { quantity: 2, offer: { priceAmount: 100 } },
    { quantity: 1, offer: { priceAmount: 50 } },
    { quantity: 3 },
    null,
  ]
  expect(calculateCartSellerTotal(items)).toBe(250)
  expect(calculateCartSellerTotal()).toBe(0)
  const sellers = [{ ally: null }, { ally: { slug: 'zapatos' }, items }]
  expect(findCartSellerBySlug(sellers, 'zapatos')).toBe(sellers[1])
  expect(findCartSellerBySlug(sellers, '')).toBeUndefined()
})

test('repairs each of the twelve letters as a Windows text shows their bytes', () => {
  const windows = new TextDecoder('windows-1252')
  const wrong = (text: string) => windows.decode(new TextEncoder().encode(text))
  const text = 'Así, Ñoño: ÁÉÍÓÚÑ áéíóúñ'
  const others = wrong('üÜ')
  expect(decodeSpecialChars(wrong(text) + others)).toBe(text + others)
  const error = quietConsole()
  expect(decodeSpecialChars('')).toBe('')
  expect(error).not.toHaveBeenCalled()
  expect(decodeSpecialChars(undefined)).toBe('')
  expect(error).toHaveBeenCalledWith('Invalid text provided')
})

test('the IP look-up gives the address, and a text when it fails or takes too long', async () => {
  server.rest('GET', Envs.IPIFY_API_URL, server.status(200, '190.0.0.1'))
  await expect(getUserIp()).resolves.toBe('190.0.0.1')
  quietConsole()
  server.rest('GET', Envs.IPIFY_API_URL, server.status(500, 'sorry'))
  await expect(getUserIp()).resolves.toBe('ip not available')
  server.rest('GET', Envs.IPIFY_API_URL, () => new Promise(() => {}))
  await expect(getUserIp()).resolves.toBe('ip not available')
})

test('withTimeout passes on what comes first', async () => {
  await expect(withTimeout(Promise.resolve(1), 10)).resolves.toBe(1)
  await expect(withTimeout(Promise.reject(new Error('own')), 10)).rejects.toThrow('own')
  await expect(withTimeout(new Promise(() => {}), 10)).rejects.toThrow('Timeout')
})

test.each([
  [0, [0.5, 1], [0.5, 0]],
  [90, [0, 0.5], [1, 0.5]],
  [180, [0.5, 0], [0.5, 1]],
  [270, [1, 0.5], [0, 0.5]],
])('a gradient of %i° runs from %j to %j', (angle, start, end) => {
  const { x1, y1, x2, y2 } = getCoordinatesFromDirection(angle)
  const expected = [...start, ...end].map((value) => expect.closeTo(value))
  expect([x1, y1, x2, y2]).toEqual(expected)
})
