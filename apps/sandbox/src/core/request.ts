/** The REST operations under the names by which a fault finds them, in the style of the GraphQL ones. */
const restOperations: Record<string, string> = {
  'POST /passwordless/start': 'SendCode',
  'POST /identity-management/login': 'ExchangeToken',
}

const grants: Record<string, string> = {
  'http://auth0.com/oauth/grant-type/passwordless/otp': 'LoginWithCode',
  'http://auth0.com/oauth/grant-type/password-realm': 'LoginWithPassword',
  password: 'LoginWithPassword',
  refresh_token: 'RefreshToken',
}

/** Body and query together; the request itself stays unread. */
export async function readRequest(request: Request): Promise<Record<string, unknown>> {
  const query = Object.fromEntries(new URL(request.url).searchParams)
  const text = request.body ? await request.clone().text() : ''
  try {
    const body = JSON.parse(text)
    return Array.isArray(body) ? { ...query, body } : { ...query, ...body }
  } catch {
    return { ...query, ...Object.fromEntries(new URLSearchParams(text)) }
  }
}

/** All names of what a request asks for: "GetLoans", or "POST /oauth/token" and "RefreshToken". */
export function operationsOf(request: Request, content: Record<string, unknown>): string[] {
  const { pathname } = new URL(request.url)
  if (pathname === '/graphql') {
    const written = /\b(?:query|mutation)\s+(\w+)/.exec(String(content.query))?.[1]
    return [String(content.operationName ?? written)]
  }
  const address = `${request.method} ${pathname}`
  return [address, restOperations[address], grants[String(content.grant_type)]].filter((name) => name !== undefined)
}
