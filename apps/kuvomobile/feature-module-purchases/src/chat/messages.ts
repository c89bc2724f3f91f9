export const ChatRowType = {
  PLAIN_TEXT: 'plain_text',
  CALLOUT: 'callout',
  SUGGESTION_CHIPS: 'suggestion_chips',
} as const

export type ChatRow =
  | { type: 'plain_text'; content: string }
  | { type: 'callout'; content: { icon: string; title: string; subtitle?: string } }
  | { type: 'suggestion_chips'; content: string[] }

/** "user" for the customer's own; every other role is the support side. */
export interface ChatMessage {
  role: string
  rows: ChatRow[]
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** Nothing for what isn't a message. Of its rows those stay that can be drawn. */
export function parseChatMessage(raw: unknown): ChatMessage | undefined {
  if (!isRecord(raw) || typeof raw.role !== 'string' || !Array.isArray(raw.rows)) return undefined
  return { role: raw.role, rows: raw.rows.flatMap((row) => parseRow(row) ?? []) }
}

export const parseConversation = (raw: unknown[]): ChatMessage[] =>
  raw.flatMap((message) => parseChatMessage(message) ?? [])

function parseRow(raw: unknown): ChatRow | undefined {
  if (!isRecord(raw)) return undefined
  const content = decoded(raw.content)
  switch (raw.type) {
    case ChatRowType.PLAIN_TEXT:
      // A text that looks like data is still what somebody wrote.
      return typeof raw.content === 'string' ? { type: raw.type, content: raw.content } : undefined
    case ChatRowType.CALLOUT: {
      if (!isRecord(content) || typeof content.title !== 'string') return undefined
      const { icon, title, subtitle } = content
      return {
        type: raw.type,
        content: { icon: String(icon), title, subtitle: typeof subtitle === 'string' ? subtitle : undefined },
      }
    }
    case ChatRowType.SUGGESTION_CHIPS: {
      if (!Array.isArray(content)) return undefined
      return { type: raw.type, content: content.filter((chip) => typeof chip === 'string' && chip !== '') }
    }
    default:
      return undefined
  }
}

/** What isn't a text may travel as one. */
function decoded(content: unknown): unknown {
  if (typeof content !== 'string') return content
  try {
    return JSON.parse(content)
  } catch {
    return undefined
  }
}
