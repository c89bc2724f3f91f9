import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { lendingSlice, useAppDispatch } from '@kuvo/shared-feature-lending'
import { Header } from '@kuvo/ui-components'
import { FeatureModuleLendingRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffectEvent } from 'react'
import { StepPage } from '../wizard/StepPage'
import { useWompiTokens } from './data/wallet'
import { NequiSubscriptionSkeleton } from './NequiSubscriptionSkeleton'

const Routes = FeatureModuleLendingRoutes

/** Finds out whether a wallet is linked, and opens the step for that; again each time that somebody comes back. */
export function NequiSubscription() {
  const { getAvailableWompiNequiToken } = useWompiTokens()
  const navigation = useKuvoNavigation()
  const dispatch = useAppDispatch()

  const findStep = useEffectEvent(async (isWanted: () => boolean) => {
    try {
      const { reference } = await getAvailableWompiNequiToken()
      if (isWanted()) dispatch(lendingSlice.actions.updateNequiSubscriptionReference(reference ?? ''))
      const skipsOnboarding = await AppStorage.getItem(StorageKeys.SKIP_NEQUI_SUBSCRIPTION_ONBOARDING)
      // Whoever came to pay goes on with that.
      const isToPay = navigation.getState().routes.some(({ name }) => name === Routes.REPAY_METHOD_SELECTION)
      if (reference) return isToPay ? Routes.NEQUI_SUBSCRIPTION_SUCCESS : Routes.NEQUI_SUBSCRIPTION_INFORMATION
      return skipsOnboarding ? Routes.NEQUI_SUBSCRIPTION_ACCEPTANCE : Routes.NEQUI_SUBSCRIPTION_ONBOARDING
    } catch {
      return Routes.NEQUI_UNEXPECTED_ERROR
    }
  })

  useFocusEffect(
    useCallback(() => {
      let isFocused = true
      void findStep(() => isFocused).then((step) => {
        if (isFocused) navigation.navigate(step)
      })
      return () => {
        isFocused = false
      }
    }, [navigation]),
  )

  return (
    <StepPage>
      <Header onBack={navigation.goBack} />
      <NequiSubscriptionSkeleton />
    </StepPage>
  )
}
