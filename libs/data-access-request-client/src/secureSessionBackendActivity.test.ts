import {
  getLastSecureSessionBackendActivity,
  markSecureSessionBackendActivity,
  subscribeSecureSessionBackendActivity,
} from '.'

test('remembers the last mark and tells each listener once', () => {
  expect(getLastSecureSessionBackendActivity()).toBeNull()
  const listener = jest.fn()
  subscribeSecureSessionBackendActivity(listener)
  const stop = subscribeSecureSessionBackendActivity(listener)
  markSecureSessionBackendActivity(100)
  markSecureSessionBackendActivity(50)
  stop()
  markSecureSessionBackendActivity(70)
  expect(listener.mock.calls).toEqual([[100], [50]])
  expect(getLastSecureSessionBackendActivity()).toBe(70)
})
