/** The keys of requests that went out and never got a clear answer, whoever sent them. */
const lost = new Set<string>()

export const noteLostAnswer = (idempotencyKey: string) => void lost.add(idempotencyKey)

export const hasLostAnswer = (idempotencyKey: string) => lost.has(idempotencyKey)
