import { POLICY_LINKS } from './POLICY_LINKS'

/** An address that came as a parameter is shown only when it is one of ours. */
export const toLegalPage = (uri?: string) =>
  Object.values(POLICY_LINKS).find((address) => address && address === uri) ?? ''

const originOf = (address: string) => {
  try {
    return new URL(address).origin
  } catch {
    return undefined
  }
}

/** A link inside a legal page must not lead to somebody else’s page within the app. */
export const staysOnHost = (page: string, next: string) => next === 'about:blank' || originOf(next) === originOf(page)
