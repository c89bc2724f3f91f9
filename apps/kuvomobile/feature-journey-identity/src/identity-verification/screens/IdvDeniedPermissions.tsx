import { ampli } from '@kuvo/data-access-analytics'
import { SceneLock } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { CameraPermissionStatus, useCameraPermissions } from '@kuvo/util-camera'
import type { useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { IDV_PLATFORM } from '../analytics'
import { useLeaveVerification } from '../useLeaveVerification'
import { StatusScreen } from './StatusScreen'

interface IdvDeniedPermissionsProps {
  navigation: Pick<ReturnType<typeof useKuvoNavigation>, 'goBack'>
}

/** Goes by itself as soon as the camera is allowed, here or in the phone’s settings. */
export function IdvDeniedPermissions({ navigation }: IdvDeniedPermissionsProps) {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'idv' })
  const { currentPermissions, requestPermissions } = useCameraPermissions()
  const { abandon } = useLeaveVerification()

  useEffect(() => {
    ampli.idvActivateCamera({ platform: IDV_PLATFORM.APP })
  }, [])

  const goBack = useEffectEvent(() => navigation.goBack())
  useEffect(() => {
    if (currentPermissions === CameraPermissionStatus.GRANTED) goBack()
  }, [currentPermissions])

  return (
    <StatusScreen
      mark={<SceneLock width={200} />}
      title={t('denied-permissions.title')}
      subtitle={t('denied-permissions.subtitle')}
    >
      <Button.Primary isFullWidth onPress={() => void requestPermissions()}>
        {t('denied-permissions.actions.enable')}
      </Button.Primary>
      <Button.Ghost isFullWidth onPress={abandon}>
        {t('leave')}
      </Button.Ghost>
    </StatusScreen>
  )
}
