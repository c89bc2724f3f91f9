type ErrorLike = {
  name?: string
  message: string
  status?: number
  code?: string | number
  response?: { status?: number }
  extensions?: { code?: string }
}

/** What a log may know of an error: never the request with its headers and body, which errors of clients carry along. */
export function errorFacts(value: unknown) {
  if (!isError(value)) return undefined
  const { name, message, status, code, response, extensions } = value
  return { name, message, status: response?.status ?? status, code: extensions?.code ?? code }
}

const isError = (value: unknown): value is ErrorLike =>
  value instanceof Error ||
  (typeof value === 'object' && value !== null && 'message' in value && ('stack' in value || 'extensions' in value))
