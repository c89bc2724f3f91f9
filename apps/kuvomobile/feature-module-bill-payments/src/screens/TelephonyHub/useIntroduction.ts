import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { FeatureModuleBillPaymentsRoutes as Routes, useIsInSight, useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent } from 'react'

/** Opens the introduction once on each phone, for whoever can make use of it. */
export function useIntroduction(isForThem: boolean) {
  const navigation = useKuvoNavigation()
  const isInSight = useIsInSight()
  const introduce = useEffectEvent(async () => {
    const hasSeen = await AppStorage.getItem(StorageKeys.TOP_UPS_ONBOARDED)
    if (hasSeen || !isInSight()) return
    navigation.navigate(Routes.ONBOARDING)
    await AppStorage.setItem(StorageKeys.TOP_UPS_ONBOARDED, 'true')
  })
  useEffect(() => {
    // A phone without a working storage does without the introduction.
    if (isForThem) introduce().catch(() => {})
  }, [isForThem])
}
