/*
 * Draws the invitation to enrol and leaves the decisions to its caller: closing the screen means
 * skipping, and the one button means beginning.
 */
import { MessageScreen } from '@kuvo/ui-components'
import { SceneLock } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'

interface DeviceEnrollmentBannerV1Props {
  handleBegin: () => void
  handleSkipEnrollment: () => void
  /**
   * Holds back only the button, since beginning needs the type. Closing works all the while, so a
   * slow answer keeps nobody here.
   */
  isIdvTypeLoading: boolean
}

export function DeviceEnrollmentBannerV1({
  handleBegin,
  handleSkipEnrollment,
  isIdvTypeLoading,
}: DeviceEnrollmentBannerV1Props) {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'user-devices.device-enrollment-banner' })
  return (
    <MessageScreen
      handleOnClose={handleSkipEnrollment}
      Scene={SceneLock}
      headingLabel={t('accessibility.title-label')}
      title={t('title')}
      description={t('description')}
      actions={
        <Button.Primary
          isFullWidth
          testID="device-enrollment-banner-begin-button"
          disabled={isIdvTypeLoading}
          onPress={handleBegin}
        >
          {t('actions.begin')}
        </Button.Primary>
      }
    />
  )
}
