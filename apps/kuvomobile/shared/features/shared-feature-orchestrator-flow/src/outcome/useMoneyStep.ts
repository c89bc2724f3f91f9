import { useIdempotencyKey } from '@kuvo/data-access-graphql'
import { use } from 'react'
import { isAtTill } from '../flow/isAtTill'
import { OrchestratorContext } from '../flow/OrchestratorContext'
import { type OpenPurchase, PURCHASE } from './openPurchases'

interface Choice {
  processId: string
  /** How it is paid: by a bank, or with a loan's proposal. */
  choice: string
}

/**
 * For the press by which money moves: whoever closes the app before they know how it ended hears of it later. The
 * process itself counts a repeated choice once, so another purchase beside an open one is no mistake.
 */
export function useMoneyStep(purpose: string = PURCHASE) {
  const flow = use(OrchestratorContext)
  const { send, settle } = useIdempotencyKey<Choice, NonNullable<OpenPurchase['note']>>(purpose, {
    endsLater: true,
    remember: ({ processId }) => ({ processId, ...(isAtTill(flow) && { isAtTill: true }) }),
  })
  async function sendOnce<Answer>(choice: Choice, ask: (idempotencyKey: string) => Promise<Answer>) {
    const asked = async (key: string) => ({ answer: await ask(key), reference: choice.processId })
    return (await send(choice, asked, { isAnother: true })).answer
  }
  return { sendOnce, settle }
}
