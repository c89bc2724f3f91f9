import { SensitiveCardOperation } from '@kuvo/shared-bff-util-documents'
import { FeatureModuleDepositsCardsManagementRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useState } from 'react'
import { useSecretPage } from './useSecretPage'
import { useWhenAppLeaves } from './useWhenAppLeaves'

export function useCardCheckPin() {
  const navigation = useKuvoNavigation()
  const [isShown, setIsShown] = useState(true)
  useWhenAppLeaves(() => setIsShown(false))
  return {
    ...useSecretPage(SensitiveCardOperation.ViewDebitCardPin, { isWanted: isShown }),
    /** False once the app has left the front: whoever has the phone now may be somebody else. */
    isShown,
    handleShow: () => setIsShown(true),
    handleChangePin: () => navigation.navigate(Routes.CARD_CHANGE_PIN),
    handleExit: () => navigation.navigate(Routes.CARD_DETAILS),
  }
}
