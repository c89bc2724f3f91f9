import { Envs, originOf } from '@kuvo/util-environment'

const shop = (path: string) => `${originOf(Envs.VTEX_BASE_URL)}${path}`

export const getCartUrl = (cartId = '') => shop(`/checkout/?orderFormId=${cartId}#/cart`)

/** Hands the cart over to a shopper without a name. */
export const getResetCartUrl = (cartId = '') => shop(`/checkout/changeToAnonymousUser/${cartId}`)

/** The shop's page for whom it doesn't let in. */
export const isVtexErrorUrl = (address?: string) => address?.includes('/401?vtex-marketplace') ?? false

/** Leads the page elsewhere. The address can't become more than a text in it. */
export function getUrlRedirectionScript(address: string) {
  const literal = JSON.stringify(address)
    .replaceAll('<', '\\u003c')
    .replaceAll('\u2028', '\\u2028')
    .replaceAll('\u2029', '\\u2029')
  return `window.location.href = ${literal};`
}
