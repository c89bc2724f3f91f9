import { currentSession, SessionOverError } from '@kuvo/data-access-graphql'
import { unlink } from './files'
import { shareFile } from './shareFile'

let lastShare: Promise<unknown> = Promise.resolve()
let lastPath: string | undefined

/**
 * Shares a file that exists for this only. An app may read it long after the share sheet has closed, so it stays until
 * the next share, a logout or a start. A phone shows one sheet at a time, so the next one waits.
 */
export function shareTemporaryFile(path: string, prepare: () => Promise<void> = async () => {}) {
  const session = currentSession()
  const share = lastShare.then(async () => {
    if (lastPath && lastPath !== path) await unlink(lastPath)
    lastPath = path
    try {
      await prepare()
      // Somebody else may hold the phone by the time that a document is here.
      if (session !== currentSession()) throw new SessionOverError()
      await shareFile(path)
    } catch (error) {
      await unlink(path)
      throw error
    }
  })
  lastShare = share.catch(() => {})
  return share
}
