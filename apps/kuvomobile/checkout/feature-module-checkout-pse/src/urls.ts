import { Envs } from '@kuvo/util-environment'
import { PSE_BNPN_FORM_SLUG, PSE_BNPN_SUMMARY_SLUG } from './constants'

/** The payment that an address is about, and the token to ask for it; empty where it names none. */
export function parsePsePaymentUrl(address: string) {
  try {
    const { pathname, searchParams } = new URL(address)
    const pieces = pathname.split('/').filter(Boolean)
    const place = pieces.indexOf('applications')
    return {
      applicationId: place < 0 ? '' : (pieces[place + 1] ?? ''),
      token: searchParams.get('kuvo_token') ?? '',
    }
  } catch {
    return { applicationId: '', token: '' }
  }
}

export const isPseFormUrl = (address: string) => address.endsWith(PSE_BNPN_FORM_SLUG)
export const isPseSummaryUrl = (address: string) => address.endsWith(PSE_BNPN_SUMMARY_SLUG)
export const isATerminalStateUrl = (address: string) => isPseFormUrl(address) || isPseSummaryUrl(address)

const hostOf = (address: string) => {
  try {
    return new URL(address).hostname
  } catch {
    return ''
  }
}

const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')

/** The product's own domain and what lies below it. */
export const KUVO_DOMAIN_REGEX = new RegExp(
  `^https?://([a-z0-9-]+\\.)*${escaped(hostOf(Envs.KUVO_DOMAIN))}(:\\d+)?([/?#]|$)`,
  'i',
)

export const isAnKuvoDomainUrl = (address: string) => KUVO_DOMAIN_REGEX.test(address)

export const isProduction = () => Envs.IS_PRODUCTION === 'true'
