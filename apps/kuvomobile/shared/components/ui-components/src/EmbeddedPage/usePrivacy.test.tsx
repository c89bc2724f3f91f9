import { renderHook, waitFor } from '@testing-library/react-native'
import { usePrivacy } from './usePrivacy.android'

const mockJar = new Map<string, Record<string, string>>()
jest.mock('@preeternal/react-native-cookie-manager', () => ({
  get: async (uri: string) => ({ ...mockJar.get(uri) }),
  clearByName: async (uri: string, name: string) => delete mockJar.get(uri)?.[name],
}))

test('Android forgets a private page before and after, and no other', async () => {
  const [shop, bank] = ['https://shop.example/', 'https://bank.example/']
  mockJar.set(shop, { session: 'old' }).set(bank, { session: 'open' })
  const { result, unmount } = await renderHook(() => usePrivacy(shop, true))
  await waitFor(() => expect(result.current.isReady).toBe(true))
  expect(mockJar.get(shop)).toEqual({})

  mockJar.set(shop, { card: '4111' })
  await unmount()
  await waitFor(() => expect(mockJar.get(shop)).toEqual({}))
  expect(mockJar.get(bank)).toEqual({ session: 'open' })
})
