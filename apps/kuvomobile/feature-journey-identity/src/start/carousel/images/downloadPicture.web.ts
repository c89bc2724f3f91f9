import { Image } from 'react-native'

/** A browser keeps pictures by itself: it is enough that the address has one. */
export async function downloadPicture(address: string, _fileName: string) {
  await Image.prefetch(address)
  return address
}
