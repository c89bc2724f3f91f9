export type VersionStatus = 'current' | 'oneBehind' | 'twoOrMoreBehind'

interface Versions {
  userVersion: string
  storeVersion?: string
}

/** How far the installed app is behind the store's. Only the first two numbers of a version count. */
export function checkVersionStatus({ userVersion, storeVersion = userVersion }: Versions): VersionStatus | undefined {
  const [userMajor, userMinor] = numbersOf(userVersion)
  const [storeMajor, storeMinor] = numbersOf(storeVersion)
  if (storeMajor < userMajor) return undefined
  if (storeMajor > userMajor) return 'twoOrMoreBehind'
  const distance = storeMinor - userMinor
  if (distance === 0) return 'current'
  if (distance === 1) return 'oneBehind'
  return distance > 1 ? 'twoOrMoreBehind' : undefined
}

function numbersOf(version: string) {
  const [major = '', minor = '0'] = version.split('.')
  return [Number.parseInt(major, 10), Number.parseInt(minor, 10)] as const
}
