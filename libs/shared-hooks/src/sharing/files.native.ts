import { File, Paths } from 'expo-file-system'

/** The system empties this folder by itself, should the app end before it could. */
export const temporaryPath = (fileName: string) => new File(Paths.cache, fileName).uri

/** Fails for an address that answers with an error, whose page would be no document. */
export async function downloadFile(address: string, path: string) {
  await File.downloadFileAsync(address, new File(path), { idempotent: true })
}

export const readFileBase64 = (path: string) => new File(path).base64()

export async function unlink(path: string) {
  const file = new File(path)
  if (file.exists) file.delete()
}
