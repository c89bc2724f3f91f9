/** The message of whatever the server refuses. */
export const failure = (reason: string) => `GraphQL Error(s): ${reason || 'Unknown error'}`

/** What isn't known yet isn't sent: an empty header would stand for something. */
export const known = (headers: Record<string, string | undefined>) =>
  Object.fromEntries(Object.entries(headers).filter((entry): entry is [string, string] => Boolean(entry[1])))
