import { Installation } from './Installation.ts'
import { listOf } from './listOf.ts'
import { originOf } from './originOf.ts'

/** Whether the app may show a page inside itself whose address came from outside: an allowed host or a part of one. */
export function isAllowedWebPage(address: string) {
  try {
    const { origin, host, hostname } = new URL(address)
    return (
      origin === originOf(host) &&
      listOf(Installation.WEB_VIEW_HOSTS).some((allowed) => hostname === allowed || hostname.endsWith(`.${allowed}`))
    )
  } catch {
    return false
  }
}
