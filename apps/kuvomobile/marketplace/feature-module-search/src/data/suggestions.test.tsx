import { clearGqlCommonHeaders } from '@kuvo/data-access-graphql'
import { openShop } from '@kuvo/open-shop'
import { fakeServer } from '@kuvo/util-fake-server'
import { renderHook, waitFor } from '@testing-library/react-native'
import { useFetchProductSuggestions, useFetchStoreSuggestions } from './queries'

const server = fakeServer()
afterEach(() => {
  jest.useRealTimers()
  clearGqlCommonHeaders()
})

test('nothing is suggested for a product before somebody types, and a failure suggests nothing', async () => {
  server.graphql('getStoreAutocompleteSuggestion', server.drop)
  const { wrapper } = openShop()
  const watch = () => [useFetchProductSuggestions({ term: '' }), useFetchStoreSuggestions({ term: '' })]
  const { result } = await renderHook(watch, { wrapper })
  await waitFor(() => expect(result.current[1]?.isPending).toBe(false))
  expect(result.current.map(({ data, isError }) => [data, isError])).toEqual([
    [undefined, false],
    [null, false],
  ])
})
