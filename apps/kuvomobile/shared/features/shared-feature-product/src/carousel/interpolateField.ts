/** Fills the names between doubled braces; one that isn't known leaves nothing behind. */
export function interpolateField<Value>(value: Value, values: Record<string, unknown>) {
  if (typeof value !== 'string') return value
  return value.replace(/\{\{([^}]+)\}\}/g, (_, name: string) => {
    const known = Object.hasOwn(values, name.trim()) ? values[name.trim()] : undefined
    return known === null || known === undefined || typeof known === 'object' ? '' : String(known)
  })
}
