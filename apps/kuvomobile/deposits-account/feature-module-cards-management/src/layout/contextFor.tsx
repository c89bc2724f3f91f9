import { createContext, type ReactNode, use } from 'react'

/** A screen's data and actions for all that it's made of. `misuse` is what the reader says outside of the provider. */
export function contextFor<Value extends object>(useValue: () => Value, misuse: string) {
  const Context = createContext<Value | null>(null)
  const Provider = ({ children }: { children: ReactNode }) => <Context value={useValue()}>{children}</Context>
  function useContextValue() {
    const value = use(Context)
    if (!value) throw new Error(misuse)
    return value
  }
  return [Provider, useContextValue] as const
}
