import { createContext, use } from 'react'

/** What a screen's provider works out once for all of its parts. */
export function screenContext<Value extends object>(name: string) {
  const Context = createContext<Value | undefined>(undefined)
  function useScreenContext() {
    const value = use(Context)
    if (!value) throw new Error(`use${name}Context must be used within a ${name}Provider`)
    return value
  }
  return { Context, useScreenContext }
}
