/*
 * Says that the enrolment is done and hands the next step to its caller through one button. The
 * heading has the same test id as in the V2 look, so a test finds the confirmation in either.
 */
import { MessageScreen } from '@kuvo/ui-components'
import { SceneLock } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'

export function EnrollmentConfirmationV1({ onEnter }: { onEnter: () => void }) {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'user-devices.enrollment-confirmation' })
  return (
    <MessageScreen
      Scene={SceneLock}
      headingLabel={t('accessibility.title-label')}
      headingTestID="enrollment-confirmation"
      title={t('title')}
      description={t('description')}
      actions={
        <Button.Primary isFullWidth onPress={onEnter}>
          {t('actions.enter')}
        </Button.Primary>
      }
    />
  )
}
