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

test('nor for an answer that stops halfway', async () => {
  jest.useFakeTimers()
  jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValue({ ok: true, status: 200, json: () => new Promise(() => {}) } as Response)
  const outcome = expect(askService('engagement/cards')).rejects.toThrow('Timeout')
  await jest.advanceTimersByTimeAsync(LONGEST_WAIT_MS)
  await outcome
})
