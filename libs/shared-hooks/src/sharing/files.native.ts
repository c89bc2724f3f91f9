import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { Directory, File, Paths } from 'expo-file-system'

/** What somebody reads or shares for a moment: statements, receipts. */
const folder = () => new Directory(Paths.cache, 'Temporary')

let hasLeftFiles = true

/** Those of an earlier run, should the app have ended before it could delete them. The next start tries again. */
export function deleteLeftFiles() {
  try {
    if (hasLeftFiles) deleteTemporaryFiles()
  } catch (error) {
    AppSessionMonitor.captureException(error)
  }
}

export function deleteTemporaryFiles() {
  hasLeftFiles = false
  if (folder().exists) folder().delete()
}

export function temporaryPath(fileName: string) {
  deleteLeftFiles()
  folder().create({ idempotent: true })
  return new File(folder(), fileName).uri
}

/** Fails for an address that answers with an error, whose page would be no document. */
export async function downloadFile(address: string, path: string) {
  await File.downloadFileAsync(address, new File(path), { idempotent: true })
}

export const readFileBase64 = (path: string) => new File(path).base64()

export async function unlink(path: string) {
  const file = new File(path)
  if (file.exists) file.delete()
}
