/*
 * Turns calls with loosely spelled ids into requests to the chat's service, and its untyped
 * answers into checked data. Each adapter runs inside reported: it settles the ids, asks the
 * client, and looks for the data under the operation's own name. Whatever goes wrong on the way
 * reaches the caller as one ChatAdapterError that has been reported already.
 */
import { CHAT_ADAPTER_ERROR_CODES, ChatAdapterError, reportChatAdapterError, toChatAdapterError } from './errors'
import { getNormalizedChatId, getNormalizedUserId, toBffChatIdentifierCasing } from './identifiers'
import { type ChatMessage, isRecord, parseChatMessage, parseConversation } from './messages'

type Ids = { userid: string; chatid: string }

/** Asks the chat's service; each gives its answer's data. */
export interface ChatBffClient {
  initiateChat: (request: { purchaseId: string; merchantId: string; userid: string }) => Promise<unknown>
  sendMessage: (request: Ids & { message: string }) => Promise<unknown>
  getConversation: (request: Ids) => Promise<unknown>
}

/**
 * A function, so the rejected promise comes into being at the call and not when the module loads.
 */
const refuse = () => Promise.reject(new Error('chatBffMockClient must not be used in production builds'))

/** For whoever forgets to bring a client. */
export const chatBffMockClient: ChatBffClient = {
  initiateChat: refuse,
  sendMessage: refuse,
  getConversation: refuse,
}

type UserId = { userId: string } | { userid: string }
type ChatId = { chatId: string } | { chatid: string }
type Call<Input> = { input: Input; client?: ChatBffClient }

const { CLIENT_ERROR, INVALID_RESPONSE } = CHAT_ADAPTER_ERROR_CODES

/** Begins the conversation about a purchase with its merchant. */
export const initiateChat = ({
  input,
  client = chatBffMockClient,
}: Call<UserId & { purchaseId: string; merchantId: string }>): Promise<{ chatId: string }> =>
  reported('initiateChat', async () => {
    const userid = getNormalizedUserId(toBffChatIdentifierCasing(input))
    // An empty id counts as missing, and the service isn't asked.
    if (!userid) {
      throw new ChatAdapterError('Missing user id for initiateChat input', 'initiateChat', CLIENT_ERROR)
    }
    const { purchaseId, merchantId } = input
    const answer = await client.initiateChat({ purchaseId, merchantId, userid })
    // The id may come back in either spelling: { initiateChat: { chatid: 'chat-1' } } gives
    // 'chat-1'.
    const chatId = isRecord(answer) ? getNormalizedChatId(answer.initiateChat) : undefined
    if (!chatId) throw invalid('initiateChat')
    return { chatId }
  })

/** Gives what the other side says to it. */
export const sendMessage = ({
  input,
  client = chatBffMockClient,
}: Call<UserId & ChatId & { message: string }>): Promise<{ message: ChatMessage }> =>
  reported('sendMessage', async () => {
    // idsOf runs before the client is called, so a missing id throws without any request. The
    // message goes out as it came, neither trimmed nor checked for being empty.
    const answer = await client.sendMessage({ message: input.message, ...idsOf(input, 'sendMessage') })
    const message = isRecord(answer) ? parseChatMessage(answer.sendMessage) : undefined
    if (!message) throw invalid('sendMessage')
    return { message }
  })

export const getConversation = ({
  input,
  client = chatBffMockClient,
}: Call<UserId & ChatId>): Promise<{ messages: ChatMessage[] }> =>
  reported('getConversation', async () => {
    const answer = await client.getConversation(idsOf(input, 'getConversation'))
    const conversation = isRecord(answer) ? answer.getConversation : undefined
    // The list may come under either name. "message" wins unless it is null or undefined, so an
    // empty list there is taken too.
    const messages = isRecord(conversation) ? (conversation.message ?? conversation.messages) : undefined
    // An empty list passes: a conversation without messages is valid, one without a list isn't.
    if (!Array.isArray(messages)) throw invalid('getConversation')
    return { messages: parseConversation(messages) }
  })

type Operation = ChatAdapterError['operation']

const invalid = (operation: Operation) =>
  new ChatAdapterError(`Invalid ${operation} response shape`, operation, INVALID_RESPONSE)

/**
 * Gives both ids in the service's spelling or throws; there is no request with just one of them.
 */
function idsOf(input: UserId & ChatId, operation: Operation): Ids {
  const ids = toBffChatIdentifierCasing(input)
  const userid = getNormalizedUserId(ids)
  const chatid = getNormalizedChatId(ids)
  if (userid && chatid) return { userid, chatid }
  throw new ChatAdapterError(`Missing user id or chat id for ${operation} input`, operation, CLIENT_ERROR)
}

/**
 * The one place where failures are reported, so code inside ask only needs to throw.
 */
async function reported<Answer>(operation: Operation, ask: () => Promise<Answer>) {
  try {
    // The await matters: a promise returned without it would reject outside this try and go
    // unreported.
    return await ask()
  } catch (failure) {
    const error = toChatAdapterError(operation, failure)
    reportChatAdapterError(error)
    throw error
  }
}
