import { isAllowedWebPage } from '@kuvo/util-environment'

/** The property that holds it; it is no property for a list. */
export const SIZE_GUIDE = 'Guía de tallas'

type Details = { productDetail: object | { properties?: readonly { name: string; value: string }[] | null } }

/** The picture of a product's size guide: its address alone, or within HTML. */
export function sizeGuideOf(details?: Details) {
  if (!details || !('properties' in details.productDetail)) return undefined
  const guide = details.productDetail.properties?.find(({ name }) => name === SIZE_GUIDE)
  const address = guide?.value.match(/https?:\/\/[^\s"'<>]+/)?.[0].replaceAll('&amp;', '&')
  return address && isAllowedWebPage(address, 'any') ? address : undefined
}
