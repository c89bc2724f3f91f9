import { randomInt, randomUUID } from 'node:crypto'
import { addressesOf, addressOf, findPerson } from './people.ts'

/** Something that the backend sent to somebody: a code, a link, a certificate. */
export interface Message {
  id: string
  /** A phone without the country's code, or an e-mail address. */
  to: string
  channel: 'whatsapp' | 'sms' | 'email' | 'push'
  text: string
  code?: string
  link?: string
  at: string
}

const KEPT = 2000
const messages: Message[] = []

export function sendMessage(message: Omit<Message, 'id' | 'at'>) {
  messages.unshift({ ...message, to: addressOf(message.to), id: randomUUID(), at: new Date().toISOString() })
  messages.length = Math.min(messages.length, KEPT)
}

/** Newest first. `to` is a phone, an e-mail, or anything that names a person: both of theirs are searched. */
export function messagesTo(to?: string): Message[] {
  if (!to) return messages
  const person = findPerson(to)
  const addresses = [addressOf(to), ...(person ? addressesOf(person) : [])]
  return messages.filter((message) => addresses.includes(message.to))
}

const CODE_SECONDS = 10 * 60
const CODE_ATTEMPTS = 3

export type CodeCheck = 'right' | 'wrong' | 'expired' | 'too-many-attempts'

/** One-time codes that wait to be typed: a new one replaces the last, a right one is used up. */
export class Codes {
  readonly #waiting = new Map<string, { code: string; attempts: number; until: number }>()

  /** Makes a code and sends it. */
  send(key: string, message: Pick<Message, 'to' | 'channel'>) {
    const code = String(randomInt(1e6)).padStart(6, '0')
    const seconds = findPerson(message.to)?.codeSeconds ?? CODE_SECONDS
    this.#waiting.set(key, { code, attempts: 0, until: Date.now() + seconds * 1000 })
    sendMessage({ ...message, code, text: `${code} es tu código de Kuvo. No lo compartas con nadie.` })
  }

  check(key: string, typed: string): CodeCheck {
    const waiting = this.#waiting.get(key)
    if (!waiting) return 'wrong'
    if (waiting.attempts >= CODE_ATTEMPTS) return 'too-many-attempts'
    if (Date.now() > waiting.until) return 'expired'
    if (waiting.code !== typed.trim()) {
      waiting.attempts += 1
      return waiting.attempts >= CODE_ATTEMPTS ? 'too-many-attempts' : 'wrong'
    }
    this.#waiting.delete(key)
    return 'right'
  }
}
