export type KeyPart = string | number | boolean | object | null | undefined
type Key = KeyPart[]
type Further = Record<string, (...parts: KeyPart[]) => Key>

/**
 * One member of a key family. `all()` reaches every key under it; each further function appends what it returns.
 * Every call gives a new list.
 */
export function keys<More extends Further = Record<never, never>>(parent: () => Key, element: string, further?: More) {
  const all = (): Key => [...parent(), element]
  const more = Object.entries(further ?? {}).map(([name, append]) => [
    name,
    (...parts: KeyPart[]) => [...all(), ...append(...parts)],
  ])
  return { all, ...Object.fromEntries(more) } as { all: () => Key } & {
    [Name in keyof More]: (...parts: Parameters<More[Name]>) => Key
  }
}
