import { useTranslation } from 'react-i18next'
import { ContentIcon, Error as Page } from '../error/Error'
import { RetryButton } from './RetryButton'

/** Somebody is logged in, but the start couldn't reach the backend, whichever side is to blame. */
export function NoConnection({ onRetry }: { onRetry: () => Promise<unknown> }) {
  const { t } = useTranslation('feature-main', { keyPrefix: 'noConnection' })
  return (
    <Page.Root>
      <Page.Content>
        <Page.IconContent>
          <ContentIcon name="wifi-slash" />
        </Page.IconContent>
        <Page.Title>{t('title')}</Page.Title>
        <Page.Description>{t('description')}</Page.Description>
      </Page.Content>
      <Page.Footer>
        <RetryButton onRetry={onRetry} busyLabel={t('retrying')}>
          {t('retry')}
        </RetryButton>
      </Page.Footer>
    </Page.Root>
  )
}
