/** Whether version `a` is older than `b`, by major and minor number; the patch doesn't count. */
export function isVersionLessThan(a: string, b: string) {
  const [majorA, minorA] = majorAndMinor(a)
  const [majorB, minorB] = majorAndMinor(b)
  if (majorA < majorB) return true
  if (majorA > majorB) return false
  return minorA < minorB
}

function majorAndMinor(version: string): [number, number] {
  const [major = '', minor = '0'] = version.split('.')
  return [Number.parseInt(major, 10), Number.parseInt(minor, 10)]
}
