/*
 * Stands in for the cart while there is no account: an empty state whose action is the pair of
 * enter buttons.
 */
import { EmptyState, Page } from '@kuvo/ui-components'
import { useTranslation } from 'react-i18next'
import { EnterButtons } from '../EnterButtons'

/** Buying begins with an account. */
export function CartPlaceholder() {
  const { t } = useTranslation('feature-journey-guest', { keyPrefix: 'cart' })
  return (
    <Page title={t('title')}>
      <EmptyState title={t('empty')} description={t('description')} action={<EnterButtons />} />
    </Page>
  )
}
