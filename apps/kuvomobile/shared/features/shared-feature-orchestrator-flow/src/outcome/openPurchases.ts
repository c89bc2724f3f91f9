import { getOpenIntentions, type OpenIntention } from '@kuvo/data-access-graphql'
import type { FlowStart } from '../flow/useStartOrchestratorFlow'
import { OrchestratorStepName } from '../vocabulary'

/** Under these purposes the app remembers purchases that are being paid, and money that is being lent. */
export const PURCHASE = 'purchase'
export const CASH_ADVANCE = 'cash-advance-payout'

const purposes: readonly string[] = [PURCHASE, CASH_ADVANCE]

export type OpenPurchase = OpenIntention<{
  processId: string
  /** Begun by a shop's code, not from the cart. */
  isAtTill?: boolean
}>

/** With this its journey is opened again, also after a restart. */
export const startOf = ({ processId, isAtTill }: NonNullable<OpenPurchase['note']>): FlowStart => ({
  processId,
  initialStepKey: OrchestratorStepName.RETRIEVE_DEVICE_CONTEXT,
  initialStepPayload: isAtTill ? { isAtTill } : undefined,
})

/** All that was pressed in one process and hasn't been told yet. */
export const openPurchasesOf = async (processId: string) =>
  (await getOpenIntentions()).filter(
    (intention): intention is OpenPurchase =>
      purposes.includes(intention.purpose) && (intention as OpenPurchase).note?.processId === processId,
  )
