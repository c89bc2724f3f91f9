/*
 * Runs the trackers against a fake server and fake timers, and checks what arrives at the
 * performance address. The hooks for renders, interactiveness and boot send events with
 * `properties`, while a screen trace sends its fields at the top level. The last test mounts a
 * real navigator, because screen traces follow focus.
 */
import { fakeServer } from '@kuvo/util-fake-server'
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, renderHook } from '@testing-library/react-native'
import { AppState, type AppStateStatus } from 'react-native'
import {
  PerformanceTracker,
  PerformanceTrackerProvider,
  ScreenPerformanceTracker,
  useTrackBoot,
  useTrackRerenders,
  useTrackTTI,
} from '..'

const server = fakeServer()
server.rest('POST', '/sinks/performance', {})

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const reports = () => server.requests.map(({ body }) => body.properties)

// The first render and six more make 7, which is not above the threshold, and the window's end
// sets the count back to 0. The next 8 renders are reported on unmounting: 8 in 10,000 ms is 0.8 a
// second. The timer is gone by then, so the last 20 seconds add nothing.
test('reports more than seven renders in a window, and the rest at the end', async () => {
  const options = { componentName: 'Card', componentType: 'Component', screenName: 'Home' } as const
  const { rerender, unmount } = await renderHook(() => useTrackRerenders(options))
  for (let render = 2; render <= 7; render++) await rerender({})
  await jest.advanceTimersByTimeAsync(10_000)
  expect(reports()).toEqual([])

  for (let render = 1; render <= 8; render++) await rerender({})
  await unmount()
  await jest.advanceTimersByTimeAsync(20_000)
  expect(reports()).toEqual([
    expect.objectContaining({ component_name: 'Card', render_count: 8, renders_per_second: 0.8 }),
  ])
})

// The layout comes before the network's end and so reports nothing. The first end mark at 300 ms
// counts and the second at 500 is ignored. Leaving at 500 without another layout gives the status
// `Error`, with 500 - 300 = 200 ms for rendering.
test('tells the network time of a component from its render time, once', async () => {
  const { result, unmount } = await renderHook(() => useTrackTTI({ componentName: 'List', dataSource: 'BFF' }))
  result.current.onLayout()
  result.current.markNetworkStart()
  await jest.advanceTimersByTimeAsync(300)
  result.current.markNetworkEnd()
  await jest.advanceTimersByTimeAsync(200)
  result.current.markNetworkEnd()
  await unmount()
  await jest.advanceTimersByTimeAsync(2000)
  expect(reports()).toEqual([
    expect.objectContaining({ total_tti_ms: 500, network_duration_ms: 300, render_duration_ms: 200, status: 'Error' }),
  ])
})

test('an implausible cold start is never reported; a short visit after a return is a warm one', async () => {
  // Keeps the hook's listener, so that the test can play the app's state changes itself.
  let change = (_: AppStateStatus) => {}
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    change = listener as typeof change
    return { remove() {} } as ReturnType<typeof AppState.addEventListener>
  })
  // Must be set before the hook mounts, as its effect reads the current state as the one to
  // compare with.
  AppState.currentState = 'active'
  const { result } = await renderHook(() => useTrackBoot(performance.now()))
  // Hardly any time has passed, which is below the minimum of 100 ms. This call still uses up the
  // only cold start, so the one after 1000 ms is ignored although its time would be plausible.
  result.current.markColdBootEnd()
  await jest.advanceTimersByTimeAsync(1000)
  result.current.markColdBootEnd()

  // No return came before this first `background`, so it reports nothing; the `active` after it
  // starts the 400 ms.
  change('background')
  change('active')
  await jest.advanceTimersByTimeAsync(400)
  change('background')
  await jest.advanceTimersByTimeAsync(1)
  expect(reports()).toEqual([expect.objectContaining({ boot_type: 'warm', total_boot_ms: 400 })])
})

test('a traced screen tells once when its content is there, and each time how long it was shown', async () => {
  const finished = jest.fn()
  const tracked = jest.fn()
  const Profile = () => (
    <ScreenPerformanceTracker name="PROFILE">
      <PerformanceTrackerProvider trackPerformance={tracked}>
        <PerformanceTracker name="PROFILE" onFinish={finished}>
          {null}
        </PerformanceTracker>
      </PerformanceTrackerProvider>
    </ScreenPerformanceTracker>
  )
  const Stack = createNativeStackNavigator()
  const navigation = createNavigationContainerRef<ParamListBase>()
  await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="PROFILE" component={Profile} />
        <Stack.Screen name="OTHER">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  )
  await act(() => jest.advanceTimersByTimeAsync(2000))
  expect(finished.mock.calls).toEqual([['PROFILE', expect.any(Number)]])
  // Both callbacks must get the very same time, not two readings of the clock.
  expect(tracked.mock.calls).toEqual([['PROFILE', expect.any(String), finished.mock.calls[0][1]]])

  // Leaving ends the first trace, and going back gives the screen focus again, which starts the
  // second.
  await act(() => navigation.navigate('OTHER'))
  await act(() => navigation.goBack())
  await act(() => jest.advanceTimersByTimeAsync(500))
  await act(() => navigation.navigate('OTHER'))
  expect(server.requests.map(({ body }) => body.trace)).toEqual(['PROFILE', 'PROFILE'])
  expect(server.requests[1]?.body.duration_ms).toBeGreaterThanOrEqual(500)
})
