/*
 * Offers two ways on when the check has ended without a yes: ask once more, or leave. It keeps no
 * state; the caller decides what follows.
 */
import { MessageScreen } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'

interface EnrollmentPendingProps {
  /**
   * A query without data counts as loading again when refetched, so the loader takes this screen's
   * place meanwhile.
   */
  onCheckAgain: () => void
  onLeave: () => void
}

/** The identity is confirmed, and the phone isn't the secure device yet. */
export function EnrollmentPending({ onCheckAgain, onLeave }: EnrollmentPendingProps) {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'user-devices.enrollment-pending' })
  return (
    <MessageScreen
      title={t('title')}
      description={t('description')}
      actions={
        <>
          <Button.Primary isFullWidth onPress={onCheckAgain}>
            {t('actions.check-again')}
          </Button.Primary>
          <Button.Ghost isFullWidth onPress={onLeave}>
            {t('actions.leave')}
          </Button.Ghost>
        </>
      }
    />
  )
}
