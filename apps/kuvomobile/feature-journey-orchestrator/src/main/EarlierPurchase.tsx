import { currentTime, getOpenIntentions, useApolloClient } from '@kuvo/data-access-graphql'
import {
  isTrial,
  type OpenPurchase,
  OrchestratorFeedback,
  PURCHASE,
  startOf,
  useMoneyStep,
  useOrchestratorSheet,
  useStartOrchestratorFlow,
} from '@kuvo/shared-feature-orchestrator-flow'
import { checkoutCacheKeys } from '@kuvo/shared-query-cache-keys'
import { IconName } from '@kuvo/ui-icons'
import { withTimeout } from '@kuvo/utils'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { type ReactNode, useEffect, useEffectEvent } from 'react'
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
  const queryClient = useQueryClient()
  const { data: earlier, isPending } = useEarlierPurchase(processId)
  if (!isPending && !earlier) return children
  return (
    <>
      {earlier ? (
        <News {...earlier} onGoOn={() => queryClient.setQueryData(keyOf(processId), null)} />
      ) : (
        <LoadingFallback />
      )}
      <LeavingQuestionnaire />
    </>
  )
}

interface Earlier {
  purchase: OpenPurchase
  isPaid: boolean
}

function News({ purchase, isPaid, onGoOn }: Earlier & { onGoOn: () => void }) {
  const { t } = useTranslation('feature-journey-orchestrator', { keyPrefix: 'components.earlier-purchase' })
  const { startOrchestratorFlow } = useStartOrchestratorFlow()
  const { dismissSheet } = useOrchestratorSheet()
  const { settle } = useMoneyStep()
  const { refresh } = useAfterPurchase()

  const noteArrival = useEffectEvent(async () => {
    if (isPaid && (await settle(purchase))) refresh()
  })
  useEffect(() => void noteArrival(), [])

  const openEarlier = () => purchase.note && startOrchestratorFlow(startOf(purchase.note))
  return (
    <OrchestratorFeedback
      iconName={IconName.Warning}
      title={t(isPaid ? 'paid-title' : 'title')}
      message={t(isPaid ? 'paid-message' : 'message')}
      primaryCta={isPaid ? { label: t('leave'), onPress: dismissSheet } : { label: t('see'), onPress: openEarlier }}
      secondaryCta={{ label: t('go-on'), onPress: onGoOn }}
    />
  )
}

/** What a bank hasn't confirmed after a day was left there unpaid. */
const DAY_MS = 24 * 60 * 60_000
/** Nobody waits longer for what only warns them. */
const PATIENCE_MS = 5000

const keyOf = (processId: string) => [...checkoutCacheKeys.currentStage.detail(processId), 'earlier']

/**
 * Null when there is none. Asked once, from the journey's beginning: then nobody waits for it at the step that pays, nor
 * does what they read go away under their finger.
 */
export function useEarlierPurchase(processId: string) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: keyOf(processId),
    queryFn: async (): Promise<Earlier | null> => {
      const open = (await getOpenIntentions()).filter(({ purpose }) => purpose === PURCHASE) as OpenPurchase[]
      for (const purchase of open) {
        const { note, since } = purchase
        if (!note || note.processId === processId || currentTime() - since > DAY_MS) continue
        // Who can't be asked may have paid.
        const ending = await withTimeout(endingOfPurchase(gqlClient, purchase), PATIENCE_MS).catch(() => undefined)
        if (ending !== 'closed' && ending !== 'called-off') return { purchase, isPaid: ending === 'success' }
      }
      return null
    },
    enabled: processId !== '' && !isTrial(processId),
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
  })
}
