import { isVersionLessThan } from './isVersionLessThan'
import { mainActions, mainStore } from './mainStore'

test.each([
  ['5.9', '5.10', true],
  ['5.10', '5.9', false],
  ['5', '5.1', true],
  ['5.1.9', '5.1.0', false],
  ['5.1.0', '5.1.9', false],
  ['6.0', '5.99', false],
  ['x', '1.2', true],
])('%s is older than %s: %s', (a, b, older) => expect(isVersionLessThan(a, b)).toBe(older))

test('a report of the network changes only the fields it brings', () => {
  const start = mainStore(undefined, { type: 'start' })
  const offline = mainStore(start, mainActions.setNetworkStatus({ networkStatus: { shouldShowNetworkError: true } }))
  const state = mainStore(offline, mainActions.setNetworkStatus({ networkStatus: { isConnected: false } }))
  expect(state.networkStatus).toEqual({ isConnected: false, shouldShowNetworkError: true })
})
