/**
 * Counts the sessions of this run: each login begins one, each logout ends one. What a renewal brings back is thrown
 * away when the session that asked for it is over.
 */
let session = 0

export const currentSession = () => session

export function changeSession() {
  session += 1
  return session
}

/** Ends the steps of a login that a logout or another login has overtaken. */
export function assertCurrent(asked: number) {
  if (asked !== session) throw new Error('The session is over')
}
