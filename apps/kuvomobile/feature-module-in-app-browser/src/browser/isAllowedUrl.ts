import { Envs, isAllowedWebPage } from '@kuvo/util-environment'

/** The company's own pages and those of its shop, with their subdomains. */
export const ALLOWED_HOSTS = [Envs.KUVO_DOMAIN, Envs.VTEX_BASE_URL].map(hostOf)

/** Whether the browser may show an address. Only web pages pass: a script or a file can bear our host's name too. */
export const isAllowedUrl = (address: string, extraHosts: readonly string[] = []) =>
  isAllowedWebPage(address, [...ALLOWED_HOSTS, ...extraHosts])

/** Of a setting that may be a host alone or an address with a path. */
function hostOf(setting: string) {
  return setting.replace(/^https?:\/\//, '').replace(/[:/].*$/, '')
}
