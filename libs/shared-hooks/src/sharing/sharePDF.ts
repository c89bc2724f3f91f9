import { downloadFile, temporaryPath } from './files'
import { shareTemporaryFile } from './shareTemporaryFile'

/** Shares the document at an address under a name that people understand. */
export function sharePDF(address: string, name: string) {
  const path = temporaryPath(`${name.replace(/\.pdf$/i, '').replace(/[^\p{L}\p{M}\p{N} _.-]+/gu, '-')}.pdf`)
  return shareTemporaryFile(path, () => downloadFile(address, path))
}
