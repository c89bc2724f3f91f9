import { currentTime, getOpenIntentions, useApolloClient } from '@kuvo/data-access-graphql'
import {
  type OpenPurchase,
  OrchestratorFeedback,
  OrchestratorStepName,
  PURCHASE,
  useMoneyStep,
  useOrchestratorSheet,
  useStartOrchestratorFlow,
} from '@kuvo/shared-feature-orchestrator-flow'
import { checkoutCacheKeys } from '@kuvo/shared-query-cache-keys'
import { IconName } from '@kuvo/ui-icons'
import { useQuery } from '@tanstack/react-query'
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { LoadingFallback } from '../components/LoadingFallback'
import { endingOfPurchase } from './endingOfPurchase'
import { LeavingQuestionnaire } from './LeavingQuestionnaire'
import { useAfterPurchase } from './useAfterPurchase'

interface EarlierProps {
  /** Of the purchase that is about to be paid. */
  processId: string
  children: ReactNode
}

/**
 * Stands before the steps that pay: whoever has another purchase whose payment may still arrive hears of it first. It
 * may well be the same one, with another delivery.
 */
export function EarlierPurchase({ processId, children }: EarlierProps) {
  const { t } = useTranslation('feature-journey-orchestrator', { keyPrefix: 'components.earlier-purchase' })
  const { startOrchestratorFlow } = useStartOrchestratorFlow()
  const { dismissSheet } = useOrchestratorSheet()
  const [isKnown, setIsKnown] = useState(false)
  const { data: earlier, isPending } = useEarlierPurchase(processId)
  if (isPending && !isKnown) {
    return (
      <>
        <LoadingFallback />
        <LeavingQuestionnaire />
      </>
    )
  }

  if (isKnown || !earlier) return children

  const { isPaid, processId: earlierId } = earlier
  const openEarlier = () =>
    startOrchestratorFlow({
      processId: earlierId,
      initialStepKey: OrchestratorStepName.RETRIEVE_DEVICE_CONTEXT,
    })
  return (
    <>
      <OrchestratorFeedback
        iconName={IconName.Warning}
        title={t(isPaid ? 'paid-title' : 'title')}
        message={t(isPaid ? 'paid-message' : 'message')}
        primaryCta={isPaid ? { label: t('leave'), onPress: dismissSheet } : { label: t('see'), onPress: openEarlier }}
        secondaryCta={{ label: t('go-on'), onPress: () => setIsKnown(true) }}
      />
      <LeavingQuestionnaire />
    </>
  )
}

/** What a bank hasn't confirmed after a day was left there unpaid. */
const DAY_MS = 24 * 60 * 60_000

/** Null when there is none. Asked once: what somebody reads doesn't go away under their finger. */
function useEarlierPurchase(processId: string) {
  const gqlClient = useApolloClient()
  const { settle } = useMoneyStep()
  const { refresh } = useAfterPurchase()
  return useQuery({
    queryKey: [...checkoutCacheKeys.currentStage.detail(processId), 'earlier'],
    queryFn: async () => {
      const open = (await getOpenIntentions()).filter(({ purpose }) => purpose === PURCHASE) as OpenPurchase[]
      for (const purchase of open) {
        const { note, since } = purchase
        if (!note || note.processId === processId || currentTime() - since > DAY_MS) continue
        // Who can't be asked may have paid.
        const ending = await endingOfPurchase(gqlClient, purchase).catch(() => undefined)
        if (ending === 'closed' || ending === 'called-off') continue
        const isPaid = ending === 'success'
        if (isPaid) {
          await settle(purchase)
          refresh()
        }
        return { processId: note.processId, isPaid }
      }
      return null
    },
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
  })
}
