import { randomUUID } from 'node:crypto'
import type { Context, Person } from '../../core/domain.ts'
import { badInput, notFound, refusal } from '../../core/errors.ts'
import { statuses } from './parcels.ts'
import { purchasesOf } from './records.ts'

type Row =
  | { type: 'plain_text'; content: string }
  | { type: 'callout'; content: { icon: string; title: string; subtitle?: string } }
  | { type: 'suggestion_chips'; content: string[] }

type Message = { role: 'user' | 'assistant'; rows: Row[] }

export type Chat = { id: string; purchaseId: string; merchantId: string; messages: Message[] }

const chatsState = (): Chat[] => []

const chatsOf = ({ stateOf, person }: Context) => stateOf(chatsState, person)

/** Whoever asks in somebody else's name is turned away. */
function assertOwn({ person }: Context, userId: string) {
  if (userId !== person.id) throw refusal('FORBIDDEN', 'This is somebody else’s conversation')
}

export const chatAbout = (context: Context, purchaseId: string, merchantId: string) =>
  chatsOf(context).find((chat) => chat.purchaseId === purchaseId && chat.merchantId === merchantId)

export function chatWith(context: Context, { userid, chatid }: { userid: string; chatid: string }) {
  assertOwn(context, userid)
  const chat = chatsOf(context).find(({ id }) => id === chatid)
  if (!chat) throw notFound('There is no such conversation')
  return chat
}

type Beginning = { userid: string; purchaseId: string; merchantId: string }

export function beginChat(context: Context, { userid, purchaseId, merchantId }: Beginning) {
  assertOwn(context, userid)
  const purchase = purchasesOf(context.person).find(({ id }) => id === purchaseId)
  const sellers = purchase && [purchase.store, ...purchase.record.orders.flat().map(({ seller }) => seller)]
  if (!sellers?.includes(merchantId)) throw notFound('There is no such purchase at this merchant')
  const begun = chatAbout(context, purchaseId, merchantId)
  if (begun) return begun
  const greeting = `Hola, ${context.person.firstName}. Cuéntanos qué pasa con tu compra.`
  const messages: Message[] = [{ role: 'assistant', rows: [{ type: 'plain_text', content: greeting }] }]
  const chat = { id: randomUUID(), purchaseId, merchantId, messages }
  chatsOf(context).push(chat)
  return chat
}

export function answerTo(person: Person, { purchaseId, merchantId, messages }: Chat, message: string) {
  if (!message.trim()) throw badInput('"message" must say something')
  const parcels =
    purchasesOf(person)
      .find(({ id }) => id === purchaseId)
      ?.record.orders.flat() ?? []
  const status = parcels.find(({ seller }) => seller === merchantId)?.events.at(-1)?.status
  const answer: Message = {
    role: 'assistant',
    rows: [
      { type: 'plain_text', content: 'Ya miramos tu compra. Esto es lo que sabemos:' },
      {
        type: 'callout',
        content: {
          icon: status === 'DELIVERED' ? 'success' : status === 'CANCELED' || status === 'UNKNOWN' ? 'warning' : 'info',
          title: status ? statuses[status] : 'La compraste en la tienda',
          subtitle: status ? 'Te avisamos apenas cambie.' : undefined,
        },
      },
      { type: 'suggestion_chips', content: ['Quiero hablar con una persona', 'Ya no tengo dudas'] },
    ],
  }
  messages.push({ role: 'user', rows: [{ type: 'plain_text', content: message }] }, answer)
  return answer
}
