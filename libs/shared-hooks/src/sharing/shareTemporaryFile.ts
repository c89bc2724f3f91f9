import { unlink } from './files'
import { shareFile } from './shareFile'

let lastShare: Promise<unknown> = Promise.resolve()

/** Shares a file that exists for this only. A phone shows one share sheet at a time, so the next one waits. */
export function shareTemporaryFile(path: string, prepare: () => Promise<void> = async () => {}) {
  const share = lastShare.then(async () => {
    try {
      await prepare()
      await shareFile(path)
    } finally {
      await unlink(path)
    }
  })
  lastShare = share.catch(() => {})
  return share
}
