import { EmptyState, NAVBAR_TOTAL_MARGIN, Page } from '@kuvo/ui-components'
import { useTranslation } from 'react-i18next'
import { ScrollView } from 'react-native'

/** The way to an account floats over its lower end. */
const BANNER_HEIGHT = 210

/** What guests will see here one day. */
export function PurchasesPlaceholderScreen() {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'purchases-placeholder' })
  return (
    <Page title={t('header')}>
      <ScrollView contentContainerStyle={{ flexGrow: 1, paddingBottom: NAVBAR_TOTAL_MARGIN + BANNER_HEIGHT }}>
        <EmptyState title={t('title')} description={t('description')} />
      </ScrollView>
    </Page>
  )
}
