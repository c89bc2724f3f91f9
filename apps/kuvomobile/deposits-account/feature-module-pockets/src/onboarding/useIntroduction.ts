import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { FeatureModuleDepositsPocketsRoutes as Routes, useIsInSight, useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent } from 'react'
import { useCachedPockets } from '../data/queries'

/** Tells what pockets are before the first one, once on each phone. */
export function useIntroduction() {
  const isFirst = useCachedPockets()?.accounts.length === 0
  const navigation = useKuvoNavigation()
  const isInSight = useIsInSight()
  const introduce = useEffectEvent(async () => {
    const hasSeen = await AppStorage.getItem(StorageKeys.POCKETS_ONBOARDED)
    if (hasSeen || !isInSight()) return
    navigation.navigate(Routes.ONBOARDING)
    await AppStorage.setItem(StorageKeys.POCKETS_ONBOARDED, 'true')
  })
  useEffect(() => {
    // A phone without a working storage does without the introduction.
    if (isFirst) introduce().catch(() => {})
  }, [isFirst])
}
