/*
 * Defines the one error that the chat adapters throw, with the operation and a code, and the two
 * steps for a failure: wrap it, then report it. Both happen in the adapters' shared catch.
 */
import { Logger } from '@kuvo/data-access-logger'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'

export const CHAT_ADAPTER_ERROR_CODES = {
  /** Bad input, or a request that failed. */
  CLIENT_ERROR: 'CLIENT_ERROR',
  INVALID_RESPONSE: 'INVALID_RESPONSE',
} as const

type Operation = 'initiateChat' | 'sendMessage' | 'getConversation'

export class ChatAdapterError extends Error {
  override name = 'ChatAdapterError'
  constructor(
    message: string,
    readonly operation: Operation,
    readonly code: keyof typeof CHAT_ADAPTER_ERROR_CODES,
    override readonly cause?: unknown,
  ) {
    super(message)
  }
}

export function toChatAdapterError(operation: Operation, failure: unknown) {
  // Keeps the code it was thrown with; wrapping it again would turn INVALID_RESPONSE into
  // CLIENT_ERROR.
  if (failure instanceof ChatAdapterError) return failure
  const message = failure instanceof Error ? failure.message : 'Unknown chat adapter error'
  // The first failure stays as the cause: PurchaseChatProvider looks there to learn that a
  // conversation is not found.
  return new ChatAdapterError(message, operation, CHAT_ADAPTER_ERROR_CODES.CLIENT_ERROR, failure)
}

export function reportChatAdapterError(error: ChatAdapterError) {
  AppSessionMonitor.captureException?.(error)
  // Not awaited, so the caller gets its error without waiting for the log.
  void Logger.loggerRequest?.({ response: error, description: `Error in ${error.operation}` })
}
