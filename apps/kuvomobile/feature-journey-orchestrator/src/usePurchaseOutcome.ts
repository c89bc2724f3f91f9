import { useApolloClient } from '@kuvo/data-access-graphql'
import { type OpenPurchase, useMoneyStep } from '@kuvo/shared-feature-orchestrator-flow'
import { snackbar } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { endingOfPurchase } from './main/endingOfPurchase'
import { useAfterPurchase } from './main/useAfterPurchase'

/** Asks what became of a purchase while nobody looked, and tells its person. */
export function usePurchaseOutcome() {
  const { t } = useTranslation('feature-journey-orchestrator', { keyPrefix: 'outcome' })
  const gqlClient = useApolloClient()
  const { settle } = useMoneyStep()
  const { refresh } = useAfterPurchase()

  return async (purchase: OpenPurchase) => {
    if (!purchase.note?.processId) return
    const ending = await endingOfPurchase(gqlClient, purchase)
    if (!ending || !(await settle(purchase)) || ending === 'called-off') return
    if (ending === 'success') refresh()
    snackbar({ description: t(ending), position: 'top', duration: 0, mustBeSeen: true })
  }
}
