/** How phones, browsers and the REST client say that no answer came. A bare “fetch failed” is a server’s own. */
const messages = /^(fetch failed:|failed to fetch|network ?error|network request failed|load failed)/i

/** Whether a request failed on its way. What the server refused, or was too slow for, isn't meant. */
export const isConnectionLost = (error: unknown) => error instanceof Error && messages.test(error.message)
