import { EmptyState, Page } from '@kuvo/ui-components'
import { useTranslation } from 'react-i18next'

/** In the place of a page that isn't there yet, under its own route. */
export function ComingSoonScreen() {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'comingSoon' })
  return (
    <Page title="">
      <EmptyState title={t('title')} description={t('description')} />
    </Page>
  )
}
