/*
 * Tells a guest that there are no purchases to show.
 */
import { EmptyState, NAVBAR_TOTAL_MARGIN, Page } from '@kuvo/ui-components'
import { useTranslation } from 'react-i18next'
import { ScrollView } from 'react-native'

/** The way to an account floats over its lower end. */
const BANNER_HEIGHT = 210

export function PurchasesPlaceholderScreen() {
  const { t } = useTranslation('feature-journey-guest', { keyPrefix: 'purchases' })
  // The bottom padding adds the banner's 210 points to the navigation bar's margin, so the text
  // can be scrolled clear of both.
  return (
    <Page title={t('title')}>
      <ScrollView contentContainerStyle={{ flexGrow: 1, paddingBottom: NAVBAR_TOTAL_MARGIN + BANNER_HEIGHT }}>
        <EmptyState title={t('empty')} description={t('description')} />
      </ScrollView>
    </Page>
  )
}
