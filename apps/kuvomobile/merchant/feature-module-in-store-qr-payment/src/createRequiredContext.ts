import { createContext, use } from 'react'

/** A context that exists only below its provider, and the hook that reads it. */
export function createRequiredContext<Value>(name: string) {
  const Context = createContext<Value | null>(null)
  function useRequired() {
    const value = use(Context)
    if (!value) throw new Error(`use${name}Context must be used within a ${name}Provider`)
    return value
  }
  return [Context, useRequired] as const
}
