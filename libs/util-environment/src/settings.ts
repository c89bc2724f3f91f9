/** The build's own values over the sandbox's, which stand in there alone: what another build lacks is empty. */
export function settings<Key extends string>(
  given: Record<Key, string | undefined>,
  sandbox: Record<Key, string>,
): Readonly<Record<Key, string>> {
  const isSandbox = (process.env.EXPO_PUBLIC_APP_ENV || 'sandbox') === 'sandbox'
  const keys = Object.keys(given) as Key[]
  return Object.fromEntries(keys.map((key) => [key, given[key] ?? (isSandbox ? sandbox[key] : '')])) as Record<
    Key,
    string
  >
}
