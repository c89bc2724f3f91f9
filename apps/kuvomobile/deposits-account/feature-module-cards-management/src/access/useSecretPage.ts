import { failureOf } from '@kuvo/data-access-graphql'
import { AccountProcessType, SensitiveCardOperation } from '@kuvo/shared-bff-util-documents'
import { useDepositsAccount } from '@kuvo/shared-state'
import { DEEPLINK_APP_PREFIX, emitDeeplinkEvent } from '@kuvo/shared-util-deeplinks'
import { useRef } from 'react'
import { useCacheCard, useCardDetails, useSensitiveCardOperationIframeUrl } from '../data/cards'
import { forgetChecks } from './passedChecks'
import { useOpenGate } from './useOpenGate'

const processes = {
  [SensitiveCardOperation.ActivateDebitCard]: AccountProcessType.ActivateDebitCard,
  [SensitiveCardOperation.ChangeDebitCardPin]: AccountProcessType.ChangeDebitCardPin,
  [SensitiveCardOperation.ViewDebitCardDetails]: AccountProcessType.ViewDebitCardDetails,
  [SensitiveCardOperation.ViewDebitCardPin]: AccountProcessType.ViewDebitCardPin,
}

/** The processor's page for one of the card's secrets. Each try has an address of its own. */
export function useSecretPage(operation: SensitiveCardOperation, { isWanted = true } = {}) {
  const { accountId, cardId } = useDepositsAccount()
  const known = useCacheCard()
  const card = useCardDetails({ accountId, cardId }, { enabled: !known })
  const { leaveForGate } = useOpenGate()
  const isActivation = operation === SensitiveCardOperation.ActivateDebitCard
  const page = useSensitiveCardOperationIframeUrl({
    accountId,
    cardId: isActivation ? cardId : known?.providerCardId,
    operation: isWanted ? operation : undefined,
  })

  function retry() {
    if (!known && !isActivation) return void card.refetch()
    if (!page.error || failureOf(page.error) === 'unknown') return void page.refetch()
    // It has been too long since the check.
    forgetChecks()
    leaveForGate(processes[operation])
  }

  return { uri: page.data, isFailed: page.isError || (!known && card.isLoadingError), retry }
}

/** Opens what a processor's page ends with. It may name the link more than once. */
export function useLinkIntoApp() {
  const last = useRef('')
  return ({ url }: { url: string }) => {
    if (!url.startsWith(DEEPLINK_APP_PREFIX)) return
    if (url !== last.current) {
      last.current = url
      emitDeeplinkEvent(url)
    }
    return false
  }
}
