/*
 * Checks when the trace id is renewed, by reading the header of requests sent to a fake server.
 * The test takes the app-state listener that rendering registers and calls it by hand, with
 * Date.now mocked for each step.
 */
import { HttpClient } from '@kuvo/data-access-request-client'
import { Envs } from '@kuvo/util-environment'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, render } from '@testing-library/react-native'
import { AppState, type AppStateStatus } from 'react-native'
import { KUVO_TRACE_ID_HEADER, SESSION_TIMEOUT_IN_MILLISECONDS, TraceIdManager, TraceIdSessionProvider } from '.'

const server = fakeServer()
const address = `${Envs.IDENTITY_MANAGEMENT_CO_URI}/x`

async function sentTraceId() {
  server.rest('GET', address, {})
  await HttpClient.get(address)
  return server.requests.at(-1)?.headers[KUVO_TRACE_ID_HEADER]
}

test('the id outlives a short absence and changes after a long one', async () => {
  const clock = jest.spyOn(Date, 'now')
  AppState.currentState = 'active'
  const listen = jest.spyOn(AppState, 'addEventListener')
  await render(
    <TraceIdSessionProvider>
      <TraceIdManager />
    </TraceIdSessionProvider>,
  )
  // Relies on the session's listener being the first one registered during rendering.
  const change = listen.mock.calls[0]?.[1] as (state: AppStateStatus) => void
  const goThrough = (...steps: [AppStateStatus, number][]) =>
    act(() => {
      for (const [state, time] of steps) {
        // Set before the change, so that a listener asking for the time gets this step's.
        clock.mockReturnValue(time)
        change(state)
      }
    })

  const first = await sentTraceId()
  expect(first).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/)

  // Exactly the timeout, counted from leaving the active state and not from a later step.
  await goThrough(['inactive', 1000], ['background', 2000], ['active', 1000 + SESSION_TIMEOUT_IN_MILLISECONDS])
  expect(await sentTraceId()).toBe(first)

  // One millisecond over the timeout, counted from 5000. Counted from the step at 6000 it would be
  // 999 short, and the id would stay.
  await goThrough(['background', 5000], ['inactive', 6000], ['active', 5001 + SESSION_TIMEOUT_IN_MILLISECONDS])
  const second = await sentTraceId()
  expect(second).toHaveLength(36)
  expect(second).not.toBe(first)
  clock.mockRestore()
})
