import { askService, LONGEST_WAIT_MS, sendToService } from './sinks'

test('nobody waits for ever for a service that never answers', async () => {
  jest.useFakeTimers()
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}))
  const outcomes = Promise.allSettled([sendToService('engagement', {}), askService('engagement/subscriptions')])
  await jest.advanceTimersByTimeAsync(LONGEST_WAIT_MS)
  expect(await outcomes).toEqual([
    { status: 'fulfilled', value: false },
    { status: 'rejected', reason: expect.any(Error) },
  ])
})
