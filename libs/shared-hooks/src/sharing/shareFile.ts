import { openFile } from './files'

/** In a browser, sharing a file means downloading it. */
export async function shareFile(path: string) {
  const address = URL.createObjectURL(openFile(path))
  const link = Object.assign(document.createElement('a'), { href: address, download: path })
  link.click()
  // The download begins after this turn.
  setTimeout(() => URL.revokeObjectURL(address), 10_000)
}
