import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { isCreditCustomerBack } from '@kuvo/feature-module-auth'
import { lazyScreen } from '@kuvo/util-navigation'
import { useEffect, useState } from 'react'

const HomeFrame = lazyScreen(() => import('@kuvo/feature-journey-authenticated-sas'), 'HomeFrame')

/** Until it is known who is there, the launch screen stays, or whoever comes back sees the frame of their home. */
export function EarlyHome() {
  const [isExpected, setIsExpected] = useState(false)
  useEffect(() => void isHomeNext().then(setIsExpected), [])
  return isExpected ? <HomeFrame /> : null
}

const isHomeNext = async () =>
  (await isCreditCustomerBack()) && (await AppStorage.getItem(StorageKeys.USER_ONBOARDED)) === 'true'
