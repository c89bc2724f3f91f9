export type SentRequest = {
  method: string
  url: string
  /** Names in lower case. */
  headers: Record<string, string>
  /** Parsed when it is JSON. */
  // biome-ignore lint/suspicious/noExplicitAny: a test reads what it knows it sent
  body: any
  operationName?: string
  // biome-ignore lint/suspicious/noExplicitAny: as above
  variables?: any
}

export async function readRequest(input: RequestInfo | URL, init: RequestInit = {}): Promise<SentRequest> {
  const request = input instanceof Request ? input : undefined
  const text = init.body ?? (await request?.clone().text())
  const body = typeof text === 'string' ? parse(text) : text
  const operationName = typeof body?.query === 'string' && (body.operationName ?? /\w+\s+(\w+)/.exec(body.query)?.[1])
  return {
    method: (init.method ?? request?.method ?? 'GET').toUpperCase(),
    url: request?.url ?? String(input),
    headers: Object.fromEntries(new Headers(init.headers ?? request?.headers).entries()),
    body,
    ...(operationName && { operationName, variables: body.variables }),
  }
}

function parse(text: string) {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}
