// A browser has no folder for the app: its files live in the page’s memory.
const files = new Map<string, Blob>()

/** Nothing outlives the page. */
export const deleteLeftFiles = () => {}

export const deleteTemporaryFiles = () => files.clear()

export const temporaryPath = (fileName: string) => fileName

export async function downloadFile(address: string, path: string) {
  const response = await fetch(address)
  if (!response.ok) throw new Error(`The file’s address answered ${response.status}`)
  files.set(path, await response.blob())
}

export async function readFileBase64(path: string) {
  const bytes = new Uint8Array(await openFile(path).arrayBuffer())
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''))
}

export async function unlink(path: string) {
  files.delete(path)
}

export function openFile(path: string) {
  const file = files.get(path)
  if (!file) throw new Error(`There is no file ${path}`)
  return file
}
