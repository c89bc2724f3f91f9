/** The same picture at another width, by the image service. */
export function getOptimizedImageUrl<Address extends string | undefined>(address: Address, width: number) {
  if (!address) return address
  const format = address.toLowerCase().includes('.png') ? 'png' : 'auto'
  return `${address}?format=${format}&width=${width}`
}
