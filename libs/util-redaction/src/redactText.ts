import { isSecretName } from './isSecretName'

export const blank = '[redacted]'

const jwt = /\beyJ[\w-]*(?:\.[\w-]*){1,4}/g
const bearer = /\b(bearer) +[^\s"',;]+/gi
// 256 bits, the size of the app's own keys, in Base64 or hexadecimal.
const key = /(?<![\w+/])(?:[\w+/]{43}=|[\da-f]{64})(?![\w+/=])/gi
const oneTimeCode = /\b(c[oó]digo|code|otp|pin)(\W{0,4}(?:(?:es|is)\W{1,2})?)\d{4,8}\b/gi

const assignment = /(?<![\w$.-])([\w$.-]+)(\\*["']?\s*[=:]\s*)/g
const value = /\\*"(?:[^"\\]|\\.)*"?|'[^']*'?|[^\s"'&,;<>{}\]]+/y
const restOfLine = /[^\r\n"]+/y
const isHeader = /^(?:proxy-)?authorization$|^(?:set-)?cookie$/i

/** Blanks secrets inside a text: JSON, form fields, addresses, header lines, log lines. */
export function redactText(text: string) {
  return redactAssignments(text)
    .replace(jwt, blank)
    .replace(bearer, `$1 ${blank}`)
    .replace(key, blank)
    .replace(oneTimeCode, `$1$2${blank}`)
}

function redactAssignments(text: string) {
  let result = ''
  let done = 0
  for (const { index, 0: found, 1: name = '', 2: sign = '' } of text.matchAll(assignment)) {
    if (index < done || !isSecretName(name)) continue
    const start = index + found.length
    const pattern = isHeader.test(name) && sign.includes(':') ? restOfLine : value
    pattern.lastIndex = start
    const secret = pattern.exec(text)?.[0]
    if (!secret || /^(?:null|undefined|true|false)$|^\[redacted/.test(secret)) continue
    result += text.slice(done, start) + blank
    done = start + secret.length
  }
  return result + text.slice(done)
}
