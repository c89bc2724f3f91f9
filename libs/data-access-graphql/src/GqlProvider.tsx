import { getApolloContext } from '@apollo/client/react'
import type { ReactNode } from 'react'
import { getGqlClientInstance } from './client'

// Read by the first hook that wants the client, which makes it.
const context = {
  get client() {
    return getGqlClientInstance()
  },
}

/** Gives the app's one client to the screens. */
export function GqlProvider({ children }: { children: ReactNode }) {
  const { Provider } = getApolloContext()
  return <Provider value={context}>{children}</Provider>
}
