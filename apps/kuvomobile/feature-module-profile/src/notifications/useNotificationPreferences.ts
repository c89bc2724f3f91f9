import { ampli } from '@kuvo/data-access-analytics'
import { AppMessaging, AuthorizationStatus } from '@kuvo/data-access-messaging'
import { snackbar } from '@kuvo/ui-kit'
import { useCallback, useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { AppState } from 'react-native'
import { openAppSettings } from './openAppSettings'

/** Whether this phone shows our notifications, and the way to change that. Only the person can, in its settings. */
export function useNotificationPreferences() {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'notifications' })
  const [push, setPush] = useState<boolean>()

  const read = useCallback(async () => {
    const isAllowed = (await AppMessaging.hasPermission()) === AuthorizationStatus.AUTHORIZED
    setPush(isAllowed)
    return isAllowed
  }, [])

  useEffect(() => {
    void read()
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void read()
    })
    return () => subscription.remove()
  }, [read])

  async function changeNotificationState(isWanted: boolean) {
    ampli.selectActivatePushNotifications({ screenName: '' })
    // Where the system can't ask, its settings still can be changed.
    if (isWanted) await AppMessaging.requestPermission({ badge: false }).catch(() => {})
    if (await openAppSettings()) return
    // Nobody has left the app, so no return will tell what holds now.
    if ((await read()) !== isWanted) snackbar({ description: t('where-to-change') })
  }

  return { push, changeNotificationState }
}
