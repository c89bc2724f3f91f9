const build = {
  EXPO_PUBLIC_DYNAMIC_LINK_URL: 'https://link.example.com',
  EXPO_PUBLIC_ONE_LINK_URL: 'https://one.example.com',
  EXPO_PUBLIC_ONE_LINK_TEMPLATE_ID: 'a1',
  EXPO_PUBLIC_KUVO_DOMAIN: 'https://example.com',
  EXPO_PUBLIC_PRODUCTS_URL: 'https://shop.example.com',
}

test('both systems know the web links that open the app, and none of the sandbox', () => {
  const read = () => {
    jest.resetModules()
    const { ios, android } = require('./app.config.cjs')({ config: {} })
    const filters: { data: Record<string, string>[] }[] = android.intentFilters
    return [ios.associatedDomains, filters.map(({ data: [link] }) => `${link?.host}${link?.pathPrefix ?? link?.path}`)]
  }
  expect(read()).toEqual([[], []])
  const before = process.env
  process.env = { ...before, ...build }
  expect(read()).toEqual([
    ['applinks:link.example.com', 'applinks:one.example.com', 'applinks:example.com', 'applinks:shop.example.com'],
    ['link.example.com/', 'one.example.com/a1/', 'example.com/', 'shop.example.com/'],
  ])
  process.env = before
})
