/** By which ways support can be reached. */
export const ChatOptions = { EMAIL: 'EMAIL', WHATSAPP: 'WHATSAPP' } as const
export type ChatOptions = keyof typeof ChatOptions
