import { SceneCloud } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useSupport } from '../../login/useSupport'
import { useLeaveVerification } from '../useLeaveVerification'
import { StatusScreen } from './StatusScreen'

/** The server couldn’t tell who this is. Whether there is another try is up to the flow that asked. */
export function IdvRejected() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'idv.rejected' })
  const { handleContactSupport } = useSupport()
  const { leave } = useLeaveVerification()
  return (
    <StatusScreen mark={<SceneCloud width={200} />} title={t('title')} subtitle={t('subtitle')}>
      <Button.Primary isFullWidth onPress={leave}>
        {t('actions.leave')}
      </Button.Primary>
      <Button.Ghost isFullWidth onPress={() => void handleContactSupport()}>
        {t('actions.help')}
      </Button.Ghost>
    </StatusScreen>
  )
}
