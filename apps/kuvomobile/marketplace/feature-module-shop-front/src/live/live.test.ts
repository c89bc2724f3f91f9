import { getTimeDifference } from './getTimeDifference'
import { getLiveShoppingHtml } from './player'
import { extractDataFromHtml, getParamValueFromUrl } from './productLinks'

const now = new Date('2026-12-24T12:00:00Z')
test.each([
  [0, '00', '01', true],
  [59.5, '00', '60', true],
  [120, '02', '01', true],
  [3 * 24 * 60, '72', '01', true],
  [-60, '-1', '01', false],
])('in %d minutes', (minutes, hours, shown, isPositive) =>
  expect(getTimeDifference(now, new Date(now.getTime() + minutes * 60_000))).toEqual({
    hours,
    minutes: shown,
    isPositive,
  }),
)

test('a broadcast’s name can’t write into the player’s page', () => {
  const html = getLiveShoppingHtml('a"><script>alert(1)</script>&id=b c')
  expect(html.match(/<script/g)).toHaveLength(1)
  expect(html).toContain('?id=a%22%3E%3Cscript%3Ealert(1)%3C%2Fscript%3E%26id%3Db%20c&amp;account=')
})

test.each([
  ['https://a.co/?x=1&productId=7%20b+c', '7 b+c'],
  ['https://a.co/?sku=1&productId=2', '1'],
  ['https://a.co/?x=1?productId=2', null],
  ['https://a.co/?productId=%E0%A4%A', null],
  ['https://a.co/', null],
])('%s names %s', (address, expected) => expect(getParamValueFromUrl(address, ['productId', 'sku'])).toBe(expected))

test('a product’s page tells its product, not another record’s', () => {
  const html = '{"id":"abc","slug":"x"} {"id" : "7012" , "slug":"tenis","sellerId":4,"sellerId":"casa"}'
  expect(extractDataFromHtml(html)).toEqual({ id: '7012', sellerId: 'casa' })
  expect(extractDataFromHtml('<html>')).toEqual({ id: null, sellerId: null })
})
