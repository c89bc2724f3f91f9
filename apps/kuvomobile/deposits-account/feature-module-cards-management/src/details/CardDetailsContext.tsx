import { failureOf, isNotFound } from '@kuvo/data-access-graphql'
import { AccountProcessType, SensitiveCardOperation } from '@kuvo/shared-bff-util-documents'
import { useDepositsAccount } from '@kuvo/shared-state'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { FeatureModuleDepositsCardsManagementRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { forgetChecks, takeAccess } from '../access/passedChecks'
import { useOpenGate } from '../access/useOpenGate'
import { useWhenAppLeaves } from '../access/useWhenAppLeaves'
import { useCardDetails, useSensitiveCardOperationIframeUrl } from '../data/cards'
import { contextFor } from '../layout/contextFor'
import { useNeedsCard } from '../layout/useNeedsCard'
import { useOpenCards } from '../layout/useOpenCards'

const { ViewDebitCardDetails, ViewDebitCardPin, UnfreezeDebitCard, ActivateDebitCard } = AccountProcessType

function useCardDetailsScreen() {
  const { accountId, cardId } = useDepositsAccount()
  const navigation = useKuvoNavigation()
  const isFocused = useIsFocused()
  const { openGate } = useOpenGate()
  const { handleWhatsappContactCF } = useContactSupport()
  const card = useCardDetails({ accountId, cardId })
  const [numbers, setNumbers] = useState<'hidden' | 'asked-for' | 'open'>('hidden')
  const page = useSensitiveCardOperationIframeUrl({
    accountId,
    cardId: card.data?.providerCardId,
    operation: numbers === 'open' ? SensitiveCardOperation.ViewDebitCardDetails : undefined,
  })

  // Only whoever comes back from a passed check sees them. A card that was frozen meanwhile would open their page twice.
  const comeBack = useEffectEvent(() =>
    setNumbers(numbers === 'asked-for' && takeAccess(ViewDebitCardDetails) ? 'open' : 'hidden'),
  )
  useEffect(() => {
    if (isFocused) comeBack()
  }, [isFocused])
  // Whoever has the phone next may be somebody else. During the check there is nothing to hide yet.
  useWhenAppLeaves(() => {
    if (numbers === 'open') setNumbers('hidden')
  })
  useNeedsCard()

  return {
    data: { card: card.data, uri: page.data },
    statuses: {
      isLoading: card.isPending,
      isError: card.isLoadingError || isNotFound(card.error),
      /** Such as a lost one that support has taken off the account. */
      isGone: isNotFound(card.error),
      isDataLoading: numbers === 'open' && !page.data && !page.isError,
      isDataFailed: page.isError,
    },
    actions: {
      handleExit: () => navigation.goBack(),
      handleOthers: useOpenCards(),
      handleRetry: () => void card.refetch(),
      handleShowData() {
        // The server wants another check.
        if (page.isError && failureOf(page.error) === 'refused') forgetChecks()
        setNumbers('asked-for')
        openGate(ViewDebitCardDetails)
      },
      handleHideData: () => setNumbers('hidden'),
      // Whoever has lost a card has no time for a check.
      handleFreeze: () => navigation.navigate(Routes.CARD_FREEZE_CONFIRMATION),
      handleUnfreeze: () => openGate(UnfreezeDebitCard),
      handlePinVisibility: () => openGate(ViewDebitCardPin),
      handleSettingVisibility: () => navigation.navigate(Routes.CARD_SETTINGS),
      handleSupportPress: () => handleWhatsappContactCF(),
      handleActivation: () => openGate(ActivateDebitCard),
    },
  }
}

export const [CardDetailsProvider, useCardDetailsContext] = contextFor(
  useCardDetailsScreen,
  'useCardDetailsContext must be used within a CardDetailsProvider',
)
