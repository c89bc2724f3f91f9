import { File, Paths } from 'expo-file-system'

/** Keeps the picture in the phone's cache and answers its file; rejects when the address has none. */
export async function downloadPicture(address: string, fileName: string) {
  const file = await File.downloadFileAsync(address, new File(Paths.cache, fileName), { idempotent: true })
  return file.uri
}
