import { isSecretName } from './isSecretName'
import { blank, redactText } from './redactText'

const oneTimeCodeName = /^(?:(?:auth|confirmation|security|sms|verification)[-_]?)?(?:code|codigo)$/i

/**
 * A copy without tokens, passwords, one-time codes, keys and cookies, at any depth and inside texts.
 * Everything that leaves the app as a log, an event or a recording passes through here.
 */
export function redact<Value>(value: Value): Value {
  try {
    return copy(value, new WeakMap()) as Value
  } catch {
    return '[unreadable]' as Value
  }
}

function copy(value: unknown, copies: WeakMap<object, unknown>): unknown {
  if (typeof value === 'string') return redactJson(value, copies) ?? redactText(value)
  if (typeof value !== 'object' || value === null || value instanceof Date || ArrayBuffer.isView(value)) return value
  if (copies.has(value)) return copies.get(value)
  copies.set(value, '[circular]')
  const result = copyObject(value, copies)
  copies.set(value, result)
  return result
}

function copyObject(value: object, copies: WeakMap<object, unknown>) {
  if (Array.isArray(value)) {
    return value.map((item) =>
      isNamedValue(item) ? [copy(item[0], copies), copyField(item[0], item[1], copies)] : copy(item, copies),
    )
  }
  if (value instanceof Error) {
    const error = Object.create(Object.getPrototypeOf(value))
    for (const name of new Set(['name', 'message', 'stack', 'cause', ...Object.keys(value)])) {
      const field = value[name as keyof Error]
      if (field !== undefined) {
        Object.defineProperty(error, name, {
          value: copyField(name, field, copies),
          enumerable: Object.prototype.propertyIsEnumerable.call(value, name),
          configurable: true,
          writable: true,
        })
      }
    }
    return error
  }
  // Headers, form data, search parameters and maps become plain records.
  const entries =
    'entries' in value && typeof value.entries === 'function' ? [...value.entries()] : Object.entries(value)
  const { name } = value as { name?: unknown }
  return Object.fromEntries(
    entries.map(([key, field]) => [
      key,
      copyField(key === 'value' && typeof name === 'string' ? name : String(key), field, copies),
    ]),
  )
}

/** Headers are often listed as [name, value]. */
const isNamedValue = (item: unknown): item is [string, unknown] =>
  Array.isArray(item) && item.length === 2 && typeof item[0] === 'string'

function copyField(name: string, field: unknown, copies: WeakMap<object, unknown>) {
  const isEmpty = field === undefined || field === null || field === '' || typeof field === 'boolean'
  if (!isEmpty && isSecretName(name)) return blank
  if (oneTimeCodeName.test(name) && /^\d{4,8}$/.test(String(field))) return blank
  return copy(field, copies)
}

function redactJson(text: string, copies: WeakMap<object, unknown>) {
  if (!/^\s*[[{"]/.test(text)) return undefined
  try {
    const content = JSON.parse(text)
    const json = JSON.stringify(copy(content, copies))
    return json === JSON.stringify(content) ? text : json
  } catch {
    return undefined
  }
}
