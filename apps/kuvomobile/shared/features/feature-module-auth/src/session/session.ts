/**
 * Counts the sessions of this run: each login begins one, each logout ends one, and so does whoever closes a login.
 * What is still on its way then is thrown away when it arrives.
 */
let session = 0
let opened = 0

export const currentSession = () => session

export function changeSession() {
  session += 1
  return session
}

/** From now on something of a person lies on this phone: tokens, headers, data. */
export function noteOpened() {
  opened = session
}

export const isSessionOpen = () => opened === session

/** Ends the steps of a login that a logout or another login has overtaken. */
export function assertCurrent(asked: number) {
  if (asked !== session) throw new Error('The session is over')
}
