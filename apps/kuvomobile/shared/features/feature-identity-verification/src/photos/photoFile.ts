import { Directory, File, Paths } from 'expo-file-system'

/** Sends the file from the disk itself: what is on the photo never passes through the app’s own memory or records. */
export async function storePhoto(path: string, address: string) {
  const { status } = await new File(path).upload(address, {
    httpMethod: 'PUT',
    headers: { 'content-type': 'image/jpeg' },
    sessionType: 'foreground',
  })
  return status
}

export async function deletePhoto(path: string) {
  const file = new File(path)
  if (file.exists) file.delete()
}

/** What a camera left behind when the app ended before it could. */
export async function deleteLeftPhotos() {
  const folder = new Directory(Paths.cache, 'Camera')
  if (folder.exists) folder.delete()
}
