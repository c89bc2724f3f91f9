import { originationOf } from './originationOf'

const redirect = (to: string) => encodeURIComponent(to)

test.each([
  ['https://kuvo.co/compra/1?a=b', { kind: 'page' }],
  ['https://kuvo.co/applications/1?journey=QUICK_PAY', { kind: 'page' }],
  ['https://kuvo.co/applications/abc-123?journey=quick_pay', { processId: 'abc-123' }],
  ['https://kuvo.co/api/applications/abc-123/resume?journey=quick_pay', { processId: 'abc-123' }],
  [
    `https://kuvo.co/applications/?journey=quick_pay&redirect_url=${redirect('https://kuvo.co/applications/xyz')}`,
    { processId: 'xyz' },
  ],
])('%s', (address, expected) => {
  expect(originationOf(address)).toMatchObject(expected)
})

test.each([
  'nowhere',
  'https://kuvo.co/?journey=quick_pay',
  'https://kuvo.co/?journey=quick_pay&redirect_url=applications/1',
  `https://kuvo.co/?journey=quick_pay&redirect_url=${redirect('https://kuvo.co/home')}`,
])('leads nowhere: %s', (address) => {
  expect(() => originationOf(address)).toThrow()
})
