/*
 * Shows a skeleton while it looks up where to send the person. A saved PIN whose payment failed
 * leads to its error screen, any other saved PIN to the screen for it, and without a PIN the
 * financial status decides.
 */
import { NavigationHeader } from '@kuvo/ui-components'
import { FeatureModuleLendingRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffectEvent } from 'react'
import { useAppSelector } from '../../state/store'
import { TransactionStatusValues } from '../constants'
import { StepPage } from '../wizard/StepPage'
import { RepaymentSkeleton } from './RepaymentSkeleton'
import { stepOf } from './stepOf'
import { useSavedCorresponsalPIN } from './useSavedCorresponsalPIN'

const Routes = FeatureModuleLendingRoutes

/** Finds the first step for this person, and again each time that they come back to it. */
export function RepaymentScreen() {
  const { financialStatus } = useAppSelector(({ lending }) => lending)
  const { getCorresponsalPIN } = useSavedCorresponsalPIN()
  const navigation = useKuvoNavigation()

  const openStep = useEffectEvent(async (isWanted: () => boolean) => {
    const step = stepOf(financialStatus)
    const pin = await getCorresponsalPIN()
    // The lookup waits for the server. Whoever has left by then would be pulled away from where
    // they are now.
    if (!isWanted()) return
    if (pin?.status === TransactionStatusValues.ERROR) {
      navigation.navigate(Routes.REPAY_CORRESPONSAL_PIN_ERROR)
    } else if (pin) {
      navigation.navigate(Routes.REPAY_CORRESPONSAL_PIN_SAVED, { corresponsalPINStatus: pin })
    } else {
      navigation.navigate(step)
    }
  })

  useFocusEffect(
    useCallback(() => {
      // Each focus gets a flag of its own, so a late answer from an earlier visit can't navigate
      // during the next one.
      let isFocused = true
      void openStep(() => isFocused)
      return () => {
        isFocused = false
      }
    }, []),
  )

  return (
    <StepPage>
      <NavigationHeader size="sm" handleBack={navigation.goBack} />
      <RepaymentSkeleton />
    </StepPage>
  )
}
