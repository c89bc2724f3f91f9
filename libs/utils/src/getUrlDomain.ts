/** The host of an address, without "www."; nothing when it has none. */
export function getUrlDomain(address?: string | null) {
  const afterScheme = address?.split('//').slice(1).join('//')
  return afterScheme ? afterScheme.split('/')[0]?.replace(/^www\./, '') : undefined
}
