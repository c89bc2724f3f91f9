const secret =
  /(?:password|passwd|passcode|contrase[nñ]a|secret|token|cookie|authorization|jwt|credential|signature)s?\b|\b(?:otp|pin|cvv|cvc)\b|gateway ?hash|\b(?:signed|iframe) url$|^qr payload$|\b(?:api|access|client|dev|encryption|private|split|sub) ?key\b/
// "otpMethod", "passwordError" or the flag "LOGIN_WITH_PASSWORD_RELEASE" tell about a secret, they don't hold it.
const harmless = /\b(?:error|length|method|name|release|status|step|type)$/

/** Whether a field, header or parameter of this name holds a secret. */
export function isSecretName(name: string) {
  const words = name
    .replace(/([a-z\d])([A-Z])/g, '$1 $2')
    .toLowerCase()
    .replace(/[^a-zñ\d]+/g, ' ')
  return secret.test(words) && !harmless.test(words)
}
