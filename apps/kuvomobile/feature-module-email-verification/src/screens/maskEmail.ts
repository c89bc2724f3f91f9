/** "ana.gomez@correo.co" → "an•••@correo.co": enough for its owner, little for whoever looks over their shoulder. */
export function maskEmail(email: string) {
  const at = email.lastIndexOf('@')
  return `${email.slice(0, Math.min(2, at - 1))}•••${email.slice(at)}`
}
