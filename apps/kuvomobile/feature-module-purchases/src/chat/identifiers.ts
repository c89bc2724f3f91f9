/*
 * Reads the two chat ids in either spelling and rewrites an input to just one of them, leaving its
 * other fields alone.
 */
import { isRecord } from './messages'

const textUnder = (input: unknown, ...names: string[]) => {
  if (!isRecord(input)) return undefined
  // The first name that holds a text wins, even an empty one: { userId: '', userid: 'ana' } gives
  // ''. A value of another type is passed over.
  const name = names.find((name) => typeof input[name] === 'string')
  return name && (input[name] as string)
}

// Callers spell the two ids in either way; the chat's service knows the lower-case one.
export const getNormalizedUserId = (input: unknown) => textUnder(input, 'userId', 'userid')
export const getNormalizedChatId = (input: unknown) => textUnder(input, 'chatId', 'chatid')

/**
 * Drops all four spellings, so that no second one travels along beside the id that was picked.
 */
const withoutIds = ({ userId, userid, chatId, chatid, ...rest }: Record<string, unknown>) => rest

export function normalizeChatIdentifierCasing(input: Record<string, unknown>): Record<string, unknown> {
  const userId = getNormalizedUserId(input)
  const chatId = getNormalizedChatId(input)
  return { ...withoutIds(input), ...(userId && { userId }), ...(chatId && { chatId }) }
}

/**
 * For example { userId: 'ana', chatid: '1' } becomes { userid: 'ana', chatid: '1' }. An empty or
 * missing id leaves no key at all.
 */
export function toBffChatIdentifierCasing(input: Record<string, unknown>): Record<string, unknown> {
  const { userId, chatId, ...rest } = normalizeChatIdentifierCasing(input)
  return { ...rest, ...(userId ? { userid: userId } : {}), ...(chatId ? { chatid: chatId } : {}) }
}
