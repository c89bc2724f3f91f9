/** The build's own values over the sandbox's. A production build has no defaults: what it lacks is empty. */
export function settings<Key extends string>(
  given: Record<Key, string | undefined>,
  sandbox: Record<Key, string>,
): Readonly<Record<Key, string>> {
  const isProduction = process.env.EXPO_PUBLIC_APP_ENV === 'prod'
  const keys = Object.keys(given) as Key[]
  return Object.fromEntries(keys.map((key) => [key, given[key] ?? (isProduction ? '' : sandbox[key])])) as Record<
    Key,
    string
  >
}
