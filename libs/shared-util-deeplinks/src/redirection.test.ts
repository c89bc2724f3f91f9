test('the payments site is marked as undefined where none is set', () => {
  jest.replaceProperty(process, 'env', { ...process.env, EXPO_PUBLIC_VTEX_PAYMENTS_URL: '' })
  expect(require('./redirection').REDIRECTION_URLS.VTEX_PAYMENTS).toBe('UNDEFINED_URL')
})
