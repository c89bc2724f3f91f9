import { clearGqlCommonHeaders } from '@kuvo/data-access-graphql'
import { act, renderHook } from '@testing-library/react-native'
import { useRetryBackoff } from '../useRetryBackoff'
import { useJwtDecoder } from './useJwtDecoder'

afterEach(() => {
  jest.useRealTimers()
  clearGqlCommonHeaders()
})

test('tries come further and further apart, never at once, and begin anew with each activation', async () => {
  jest.useFakeTimers()
  const callback = jest.fn()
  const { rerender } = await renderHook(
    ({ isActive }: { isActive: boolean }) => useRetryBackoff(callback, 1000, 2, isActive),
    {
      initialProps: { isActive: false },
    },
  )
  const callsAfter = async (ms: number) => {
    await act(async () => jest.advanceTimersByTime(ms))
    return callback.mock.calls.length
  }
  expect(await callsAfter(60_000)).toBe(0)
  await rerender({ isActive: true })
  expect([await callsAfter(999), await callsAfter(1), await callsAfter(1999), await callsAfter(1)]).toEqual([
    0, 1, 1, 2,
  ])
  await rerender({ isActive: false })
  await rerender({ isActive: true })
  expect(await callsAfter(1000)).toBe(3)
  // After two months the waits are as long as a timer can count: about 25 days.
  const day = 24 * 60 * 60_000
  expect(await callsAfter(120 * day)).toBe(3 + 23)
})

test('a token is read with its accents, with and without filling', () => {
  const decode = useJwtDecoder()
  const part = (value: object, form: BufferEncoding) => Buffer.from(JSON.stringify(value)).toString(form)
  const claims = { name: 'Inés Muñoz?>' }
  for (const form of ['base64', 'base64url'] as const) {
    expect(decode(`${part({}, form)}.${part(claims, form)}`)).toEqual({ header: {}, payload: claims })
  }
  expect(decode('sin-puntos')).toEqual({})
})
