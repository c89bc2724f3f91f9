import { AccountProcessType, SensitiveCardOperation } from '@kuvo/shared-bff-util-documents'
import { FeatureModuleDepositsCardsManagementRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useState } from 'react'
import { useOpenGate } from './useOpenGate'
import { useSecretPage } from './useSecretPage'
import { useWhenAppLeaves } from './useWhenAppLeaves'

export function useCardCheckPin() {
  const navigation = useKuvoNavigation()
  const { leaveForGate } = useOpenGate()
  const [isShown, setIsShown] = useState(true)
  useWhenAppLeaves(() => setIsShown(false))
  return {
    ...useSecretPage(SensitiveCardOperation.ViewDebitCardPin, { isWanted: isShown }),
    /** False once the app has left the front: whoever has the phone now may be somebody else, and passes the gate. */
    isShown,
    handleShow: () => leaveForGate(AccountProcessType.ViewDebitCardPin),
    handleChangePin: () =>
      isShown ? navigation.navigate(Routes.CARD_CHANGE_PIN) : leaveForGate(AccountProcessType.ChangeDebitCardPin),
    handleExit: () => navigation.navigate(Routes.CARD_DETAILS),
  }
}
