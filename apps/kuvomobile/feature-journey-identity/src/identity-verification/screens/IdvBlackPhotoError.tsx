import { ampli } from '@kuvo/data-access-analytics'
import { useIdentityVerificationContext } from '@kuvo/feature-identity-verification'
import { SceneCloud } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { IDV_PLATFORM } from '../analytics'
import { useLeaveVerification } from '../useLeaveVerification'
import { StatusScreen } from './StatusScreen'

/** Nothing is to be seen on the photo. */
export function IdvBlackPhotoError() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'idv' })
  const { startIdentityVerificationPolling } = useIdentityVerificationContext()
  const { abandon } = useLeaveVerification()

  function retry() {
    ampli.idvCameraIssueContinue({ platform: IDV_PLATFORM.APP, errorType: 'black_photo', errorStep: '' })
    startIdentityVerificationPolling()
  }

  return (
    <StatusScreen
      mark={<SceneCloud width={200} />}
      title={t('general-photo-error.title')}
      subtitle={t('general-photo-error.subtitle')}
    >
      <Button.Primary isFullWidth onPress={retry}>
        {t('general-photo-error.actions.retry')}
      </Button.Primary>
      <Button.Ghost isFullWidth onPress={abandon}>
        {t('leave')}
      </Button.Ghost>
    </StatusScreen>
  )
}
