import { EmptyState, Page } from '@kuvo/ui-components'
import { useWayBack } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'

type Name = 'filters' | 'product' | 'products' | 'search' | 'cart' | 'favorites' | 'merchant'

/** Stands where a screen will be, and says which. */
export function ComingPage({ name }: { name: Name }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'coming' })
  return (
    <Page title={t(`${name}.title`)} onBack={useWayBack()}>
      <EmptyState title={t('title')} description={t(`${name}.description`)} />
    </Page>
  )
}
