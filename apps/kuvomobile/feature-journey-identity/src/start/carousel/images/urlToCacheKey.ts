/** The address as a short name that a file may have. */
export function urlToCacheKey(address: string) {
  let hash = 0
  for (let index = 0; index < address.length; index++) {
    hash = (Math.imul(31, hash) + address.charCodeAt(index)) | 0
  }
  return `carousel_img_${Math.abs(hash)}`
}
