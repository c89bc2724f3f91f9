import { getOpenIntentions, keepOpen, type OpenIntention, settleOpen, useApolloClient } from '@kuvo/data-access-graphql'
import { hasArrived, inHand, isOver, useRefreshSavings } from '@kuvo/shared-feature-deposits-account'
import { snackbar } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { Adapters } from '../data-access/adapters'

/** A seller's payment that its person has answered, until they know what became of it. */
export const APPROVAL = 'savings-approval'

interface Approval {
  isNo: boolean
}

export const keepApproval = (transactionId: string, isNo: boolean) =>
  keepOpen<Approval>(APPROVAL, transactionId, { isNo })

export const isApprovalOpen = async (transactionId: string) =>
  (await getOpenIntentions()).some(({ purpose, reference }) => purpose === APPROVAL && reference === transactionId)

export const endApproval = async (transactionId: string) => (await settleOpen(APPROVAL, transactionId)).length > 0

/** Asks what became of an answer that got lost while nobody looked, and tells its person. */
export function useApprovalOutcome() {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'approval-outcome' })
  const gqlClient = useApolloClient()
  const refresh = useRefreshSavings()
  return async ({ reference: transactionId, note }: OpenIntention<Approval>) => {
    if (!transactionId || inHand.has(transactionId)) return
    const { summary } = await Adapters.getPseTransactionDetail({ gqlClient, input: { transactionId } })
    // It may still wait for an answer: the savings page asks for that.
    if (!isOver(summary.status) || !(await endApproval(transactionId))) return
    refresh()
    const seller = summary.title
    snackbar({
      description: t(hasArrived(summary.status) ? 'paid' : note?.isNo ? 'turned-down' : 'failed', { seller }),
      position: 'top',
      duration: 0,
      mustBeSeen: true,
    })
  }
}
