const commonHeaders = new Map<string, string>()

export function setGqlCommonHeader(name: string, value: string) {
  commonHeaders.set(name, value)
}

export function setGqlCommonHeaders(headers: Record<string, string>) {
  for (const [name, value] of Object.entries(headers)) commonHeaders.set(name, value)
}

/** The live map, not a copy. */
export const getGqlCommonHeaders = (): ReadonlyMap<string, string> => commonHeaders

export function removeGqlCommonHeader(name: string) {
  commonHeaders.delete(name)
}

export function clearGqlCommonHeaders() {
  commonHeaders.clear()
}
