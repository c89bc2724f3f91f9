import { Installation } from './Installation.ts'
import { listOf } from './listOf.ts'

/** Hosts with their subdomains; 'any' is for pages that lead through hosts which nobody can name beforehand. */
export type WebPageHosts = readonly string[] | 'any'

const loopback = (origin: string) => origin.replace('//localhost:', '//127.0.0.1:')

/** Whether it is the local backend's, by either of its names; a real installation has none. Its pages need no https. */
export const isSandbox = (origin: string) =>
  Installation.SANDBOX_URL !== '' && loopback(origin) === loopback(Installation.SANDBOX_URL)

/** Whether the app may show a page inside itself: over https, on an allowed host or a part of one. */
export function isAllowedWebPage(address: string, hosts: WebPageHosts = listOf(Installation.WEB_VIEW_HOSTS)) {
  // A page's host must be what it looks like: a browser reads "\" as "/", and passes over blanks.
  if (/[\\\s]/.test(address)) return false
  try {
    const { protocol, origin, host, hostname, username, password } = new URL(address)
    if (username || password) return false
    if (protocol !== 'https:' && !isSandbox(origin)) return false
    return (
      hosts === 'any' ||
      hosts
        // A setting that nobody made is no host.
        .filter(Boolean)
        .some((allowed) => host === allowed || hostname === allowed || hostname.endsWith(`.${allowed}`))
    )
  } catch {
    return false
  }
}
