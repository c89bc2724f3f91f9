import { Installation } from '@kuvo/util-environment'

/** The product that a page of the products' web site is about. */
export function extractDataFromHtml(html: string) {
  const [, id = null] = /"id"\s*:\s*"(\d+)"\s*,\s*"slug"/.exec(html) ?? []
  const [, sellerId = null] = /"sellerId"\s*:\s*"([^"]*)"/.exec(html) ?? []
  return { id, sellerId }
}

/** The first of these parameters in an address; null also for one that can't be decoded. */
export function getParamValueFromUrl(address: string, names: readonly string[]) {
  const pairs = (address.split('?')[1] ?? '').split('&').map((pair) => pair.split('='))
  const [, value] = pairs.find(([name = '']) => names.includes(name)) ?? []
  if (value === undefined) return null
  try {
    return decodeURIComponent(value)
  } catch {
    return null
  }
}

const isAt = (address: string, base: string) =>
  base !== '' && address.startsWith(base) && /^$|^[/?#]/.test(address.slice(base.length))

const { DYNAMIC_LINK_URL, ONE_LINK_URL, PRODUCTS_URL } = Installation

/** The product behind a link of the player's, if it is one of ours. */
export async function readLinkedProduct(address: string) {
  if ([DYNAMIC_LINK_URL, ONE_LINK_URL, PRODUCTS_URL].every((base) => !isAt(address, base))) return null
  const productId = getParamValueFromUrl(address, ['productId'])
  if (productId) return { productId, sellerId: getParamValueFromUrl(address, ['sellerId']) }
  if (!isAt(address, PRODUCTS_URL)) return null
  const answer = await fetch(address, { credentials: 'omit' })
  const { id, sellerId } = extractDataFromHtml(answer.ok ? await answer.text() : '')
  return id && { productId: id, sellerId }
}
