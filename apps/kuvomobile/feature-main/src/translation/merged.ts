export interface Texts {
  [key: string]: string | string[] | Texts
}

/** The texts that several libraries give to one namespace. */
export const merged = (...parts: Texts[]) => parts.reduce(merge)

function merge(one: Texts, other: Texts): Texts {
  const result = { ...one }
  for (const [key, value] of Object.entries(other)) {
    const known = result[key]
    result[key] = isBranch(known) && isBranch(value) ? merge(known, value) : value
  }
  return result
}

const isBranch = (value: unknown): value is Texts => typeof value === 'object' && !Array.isArray(value)
