import { Envs } from '@kuvo/util-environment'
import { PSE_DECLINATION_INTERCEPT_SCRIPT } from './constants'
import { isAnKuvoDomainUrl, isPseSummaryUrl, parsePsePaymentUrl } from './urls'

test.each([
  ['https://bank.example/applications/a1?kuvo_token=t', 'a1', 't'],
  ['https://bank.example/x/applications/a1/pay', 'a1', ''],
  ['https://bank.example/applications', '', ''],
  ['https://bank.example/pay?kuvo_token=t', '', 't'],
  ['applications/a1', '', ''],
])('%s is about payment "%s" with the token "%s"', (address, applicationId, token) =>
  expect(parsePsePaymentUrl(address)).toEqual({ applicationId, token }),
)

const own = new URL(Envs.KUVO_DOMAIN)

test.each([
  [`${own.origin}/web`, true],
  [`https://pay.${own.hostname}/`, true],
  [`https://bank.example/${own.hostname}`, false],
  [`https://bank.example/?to=${own.origin}`, false],
  [`https://${own.hostname}.bank.example/`, false],
  [`ftp://${own.hostname}/`, false],
])('%s is one of our own pages: %s', (address, expected) => expect(isAnKuvoDomainUrl(address)).toBe(expected))

test('only the whole address ends a payment', () =>
  expect(['/bnpn-summary-co', '/bnpn-summary-co?a=1'].map(isPseSummaryUrl)).toEqual([true, false]))

test('a page that reports a declination is heard, and its requests go out unchanged', () => {
  const said: string[] = []
  const asked: unknown[][] = []
  class Request {
    open(...given: unknown[]) {
      asked.push(given)
    }
  }
  const window = {
    ReactNativeWebView: { postMessage: (text: string) => said.push(text) },
    fetch: (...given: unknown[]) => asked.push(given),
  }
  new Function('window', 'XMLHttpRequest', PSE_DECLINATION_INTERCEPT_SCRIPT)(window, Request)
  window.fetch('/declinations', { method: 'post' })
  window.fetch('/declinations')
  new Request().open('POST', 'https://bank.example/declinations')
  new Request().open('GET', '/declinations')
  expect(said).toEqual(Array(2).fill('{"type":"PSE_DECLINATION"}'))
  expect(asked).toHaveLength(4)
})
