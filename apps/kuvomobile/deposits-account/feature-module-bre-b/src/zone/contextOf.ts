import { createContext, use } from 'react'

/** A context, and the hook that reads it: outside of its provider that is a mistake. */
export function contextOf<Value>(name: string) {
  const Context = createContext<Value | null>(null)
  function useValue() {
    const value = use(Context)
    if (!value) throw new Error(`use${name}Context must be used within a ${name}Provider`)
    return value
  }
  return [Context, useValue] as const
}
