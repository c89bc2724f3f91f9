export type Origination = { kind: 'page'; url: string } | { kind: 'process'; processId: string }

const QUICK_PAY = 'quick_pay'

/** The phones' own `URL` takes anything for an address. */
function read(address: string) {
  if (!/^https?:\/\/./i.test(address)) throw new Error('Not an absolute address')
  return new URL(address)
}

const processIn = ({ pathname }: URL) => /\/applications\/([^/]+)/.exec(pathname)?.[1]

/** Where a purchase goes on: in the app itself, or on a web page. Throws when the address says neither. */
export function originationOf(address: string): Origination {
  const url = read(address)
  if (url.searchParams.get('journey') !== QUICK_PAY) return { kind: 'page', url: address }
  const redirect = url.searchParams.get('redirect_url')
  const processId = processIn(url) ?? (redirect ? processIn(read(redirect)) : undefined)
  if (!processId) throw new Error('The address names no process')
  return { kind: 'process', processId }
}
