export interface Texts {
  [key: string]: string | string[] | Texts
}

const done = new Map<string, Texts>()

/** The texts that several libraries give to one namespace, put together once, at the first question. */
export function merged(namespace: string, read: () => Texts[]) {
  const texts = done.get(namespace) ?? read().reduce(merge)
  done.set(namespace, texts)
  return texts
}

function merge(one: Texts, other: Texts): Texts {
  const result = { ...one }
  for (const [key, value] of Object.entries(other)) {
    const known = result[key]
    result[key] = isBranch(known) && isBranch(value) ? merge(known, value) : value
  }
  return result
}

const isBranch = (value: unknown): value is Texts => typeof value === 'object' && !Array.isArray(value)
