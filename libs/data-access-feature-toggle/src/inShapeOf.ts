const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : value === null ? 'null' : typeof value)

/**
 * A flag's configuration is typed by hand in the flag service, and a 6 in place of "6" must not close the app: whatever
 * is of another kind than in the default reads as it does there. A default that is no record or list allows anything.
 */
export function inShapeOf<Config>(defaultValue: Config, given: unknown): Config {
  const kind = kindOf(defaultValue)
  if (kind !== 'object' && kind !== 'list') return given as Config
  if (kindOf(given) !== kind) return defaultValue
  if (Array.isArray(defaultValue) && Array.isArray(given)) {
    const [sample] = defaultValue
    return given.filter((item) => sample === undefined || kindOf(item) === kindOf(sample)) as Config
  }
  const members = Object.entries(given as object).map(([name, value]) => {
    const expected = Object.hasOwn(defaultValue as object, name) ? defaultValue[name as keyof Config] : undefined
    const isFree = expected === undefined || expected === null
    return [name, isFree || kindOf(value) === kindOf(expected) ? inShapeOf(expected, value) : expected]
  })
  return Object.fromEntries(members)
}
