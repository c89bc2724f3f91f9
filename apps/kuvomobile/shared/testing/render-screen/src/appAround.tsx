import { GqlProvider, initGqlClientAtFirstUse } from '@kuvo/data-access-graphql'
import { initialStates, type SharedState } from '@kuvo/shared-state'
import { Overlays } from '@kuvo/ui-components'
import { Envs } from '@kuvo/util-environment'
import { combineReducers, configureStore, type Reducer, type Store } from '@reduxjs/toolkit'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'

type State = SharedState & Record<string, object>

export interface AppOptions {
  /** What the app knows already: `{ auth: { email: 'ana@correo.co' } }`. The rest is as at the first start. */
  state?: { [Slice in keyof SharedState]?: Partial<SharedState[Slice]> }
  /** The slices that live in this test, by their key in the store; the others keep what they have. */
  // biome-ignore lint/suspicious/noExplicitAny: each slice has a type of its own
  reducers?: Record<string, Reducer<any>>
  /** A whole store in their place. */
  store?: Store
}

initGqlClientAtFirstUse(() => ({ provider: 'STANDARD', serverUri: Envs.BFF_GQL_URI }))

/** All that screens and hooks find above them in the app: `renderHook(useLoans, { wrapper: appAround().wrapper })`. */
export function appAround({ state, reducers, store = createStore({ state, reducers }) }: AppOptions = {}) {
  // Nothing is collected later, so that no timer outlives the test.
  const gcTime = Number.POSITIVE_INFINITY
  const queryClient = new QueryClient({
    defaultOptions: {
      queries: { gcTime, retry: false, networkMode: 'always' },
      mutations: { gcTime, networkMode: 'always' },
    },
  })
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <GqlProvider>
        <QueryClientProvider client={queryClient}>
          <Overlays>{children}</Overlays>
        </QueryClientProvider>
      </GqlProvider>
    </Provider>
  )
  return { wrapper, store: store as Store<State>, queryClient }
}

function createStore({ state = {}, reducers = {} }: Omit<AppOptions, 'store'>) {
  const still = Object.entries({ ...initialStates, emailVerification: {} }).map(([name, first]): [string, Reducer] => [
    name,
    (current = first) => current,
  ])
  const all = { ...Object.fromEntries(still), ...reducers }
  const known = Object.entries(state).map(([name, slice]) => [
    name,
    { ...all[name]?.(undefined, { type: 'start' }), ...slice },
  ])
  return configureStore({
    reducer: combineReducers(all),
    preloadedState: Object.fromEntries(known),
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  })
}
