import { isNotFound, request, useApolloClient } from '@kuvo/data-access-graphql'
import { purchasesCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useAuth } from '@kuvo/shared-state'
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { createContext, type ReactNode, use, useRef, useState } from 'react'
import { GET_CONVERSATION_QUERY, INITIATE_CHAT_MUTATION, SEND_MESSAGE_MUTATION } from '../data/documents'
import type { PurchasePackage } from '../types'
import { type ChatBffClient, getConversation, initiateChat, sendMessage } from './adapters'
import { ChatAdapterError } from './errors'
import { type ChatMessage, ChatRowType } from './messages'

/** What the chat is opened with. Without the conversation's id it begins one. */
export interface PurchaseChatParams {
  purchaseId: string
  merchantId: string
  chatId?: string | null
  /** The parcel that it's about. */
  packageInfo?: PurchasePackage
}

type Chat = ReturnType<typeof useChat>
const ChatContext = createContext<Chat | null>(null)

/** Keeps the conversation while its screen is there. */
export const PurchaseChatProvider = ({ children, ...params }: PurchaseChatParams & { children: ReactNode }) => (
  <ChatContext value={useChat(params)}>{children}</ChatContext>
)

export function usePurchaseChat() {
  const chat = use(ChatContext)
  if (!chat) throw new Error('usePurchaseChat must be used within a PurchaseChatProvider')
  return chat
}

type Conversation = { chatId: string; messages: ChatMessage[] }

/** The server doesn't know the conversation any more. */
const isForgotten = (error: unknown) => error instanceof ChatAdapterError && isNotFound(error.cause)

function orForgotten(error: unknown) {
  if (!isForgotten(error)) throw error
  return undefined
}

function useChat({ purchaseId, merchantId, chatId: knownId }: PurchaseChatParams) {
  const { id: userId = '' } = useAuth()
  const client = useChatClient()
  const queryClient = useQueryClient()
  const queryKey = [...purchasesCacheKeys.all(), 'chat', userId, purchaseId, merchantId]
  const conversation = useQuery<Conversation>({
    queryKey,
    queryFn: async () => {
      const read = async (chatId: string) => ({
        chatId,
        ...(await getConversation({ input: { userId, chatId }, client })),
      })
      const begun = queryClient.getQueryData<Conversation>(queryKey)?.chatId ?? knownId
      const known = begun && (await read(begun).catch(orForgotten))
      return known || read((await initiateChat({ input: { userId, purchaseId, merchantId }, client })).chatId)
    },
  })
  const { chatId = '', messages = [] } = conversation.data ?? {}

  const [draft, setDraft] = useState('')
  const hasLostAnswer = useRef(false)
  // Known at once, also to a second press that comes before anything is drawn anew.
  const isBusy = useRef(false)
  const sending = useMutation({
    mutationFn: (message: string) => sendMessage({ input: { userId, chatId, message }, client }),
    // A ready answer leaves what somebody is writing.
    onMutate(text) {
      const isBesideDraft = !['', text].includes(draft.trim())
      if (!isBesideDraft) setDraft('')
      return { isBesideDraft }
    },
    onSuccess: async ({ message: answer }, text) => {
      // The question for the conversation may be on its way, without these two.
      await queryClient.cancelQueries({ queryKey })
      queryClient.setQueryData<Conversation>(
        queryKey,
        (known) => known && { ...known, messages: [...known.messages, ownMessage(text), answer] },
      )
      // An earlier try may stand there already.
      if (hasLostAnswer.current) void queryClient.invalidateQueries({ queryKey })
      hasLostAnswer.current = false
    },
    // What didn't get through stands in the field again, before whatever was typed since.
    onError: (error, text, before) => {
      hasLostAnswer.current = true
      if (!before?.isBesideDraft) setDraft((typed) => [text, typed].filter(Boolean).join(' '))
      // The next try needs another conversation.
      if (isForgotten(error)) void queryClient.invalidateQueries({ queryKey })
    },
    onSettled: () => {
      isBusy.current = false
    },
  })
  const send = (text: string) => {
    const message = text.trim()
    if (!message || !chatId || isBusy.current) return
    isBusy.current = true
    sending.mutate(message)
  }

  return {
    messages: sending.isPending ? [...messages, ownMessage(sending.variables)] : messages,
    isPending: conversation.isPending,
    isLoadingError: conversation.isLoadingError,
    refetch: conversation.refetch,
    draft,
    setDraft,
    send,
    isSending: sending.isPending,
    hasFailed: sending.isError,
  }
}

const ownMessage = (content: string): ChatMessage => ({
  role: 'user',
  rows: [{ type: ChatRowType.PLAIN_TEXT, content }],
})

/** The chat's service, behind the app's own server. */
function useChatClient(): ChatBffClient {
  const gqlClient = useApolloClient()
  // The same words that weren't answered are the same message: they keep their key until they are.
  const unanswered = useRef<{ message: string; chatid: string; key: string }>(undefined)
  return {
    initiateChat: (input) =>
      request(gqlClient, INITIATE_CHAT_MUTATION, { variables: { input }, failure: 'Error beginning a chat' }),
    getConversation: (input) =>
      request(gqlClient, GET_CONVERSATION_QUERY, { variables: { input }, failure: 'Error fetching a chat' }),
    async sendMessage(input) {
      const { message, chatid } = input
      const before = unanswered.current
      const isSame = before?.message === message && before.chatid === chatid
      const idempotencyKey = isSame ? before.key : crypto.randomUUID()
      unanswered.current = { message, chatid, key: idempotencyKey }
      const options = { variables: { input }, idempotencyKey, failure: 'Error sending a message' }
      const answer = await request(gqlClient, SEND_MESSAGE_MUTATION, options)
      unanswered.current = undefined
      return answer
    },
  }
}
