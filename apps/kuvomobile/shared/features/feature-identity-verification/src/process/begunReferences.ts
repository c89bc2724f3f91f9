import { v4 } from 'uuid'

/** The references for which a verification was asked for since the app started, with the key that it was sent with. */
const keys = new Map<string, string>()

/**
 * One request has one verification. The server may hold it although its answer was lost or the person left, so another
 * try looks for it first, and if it has to be created it is sent as the same thing.
 */
export const begunReferences = {
  has: (referenceId: string) => keys.has(referenceId),
  keyFor(referenceId: string) {
    const key = keys.get(referenceId) ?? v4()
    keys.set(referenceId, key)
    return key
  },
  /** After a rejection another try is another verification. */
  forget: (referenceId: string) => void keys.delete(referenceId),
}
