import { EmptyState, Page } from '@kuvo/ui-components'
import { useKuvoRoute } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'

/** In the place of a feature that isn't there yet, under its own route: says what it will be. */
export function ComingSoonScreen() {
  const { name } = useKuvoRoute()
  const { t } = useTranslation('feature-journey-authenticated-cf', { keyPrefix: 'comingSoon' })
  return (
    <Page title={t(`${name}.title`)}>
      <EmptyState title={t('title')} description={t(`${name}.description`)} />
    </Page>
  )
}
