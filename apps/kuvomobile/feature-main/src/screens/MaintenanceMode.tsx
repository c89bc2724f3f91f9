import { useTranslation } from 'react-i18next'
import { ContentIcon, Error as Page } from '../error/Error'
import { RetryButton } from './RetryButton'

interface MaintenanceModeProps {
  /** When the service returns, as the notice gives it; may be empty. */
  time: string
  /** The notice's own words; may be empty. */
  text: string
  onRetry: () => Promise<unknown>
}

export function MaintenanceMode({ time, text, onRetry }: MaintenanceModeProps) {
  const { t } = useTranslation('feature-main', { keyPrefix: 'maintenance' })
  return (
    <Page.Root>
      <Page.Content>
        <Page.IconContent>
          <ContentIcon name="event-upcoming" />
        </Page.IconContent>
        <Page.Title>{t('title')}</Page.Title>
        <Page.Description>{text || (time ? t('descriptionWithTime', { time }) : t('description'))}</Page.Description>
      </Page.Content>
      <Page.Footer>
        <RetryButton onRetry={onRetry} busyLabel={t('retrying')}>
          {t('retry')}
        </RetryButton>
      </Page.Footer>
    </Page.Root>
  )
}
