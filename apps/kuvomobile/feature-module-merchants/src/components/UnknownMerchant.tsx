/*
 * Tells that a merchant's page can't be shown and offers the shop's suggestions as a way on.
 */
import { EmptyState, Page } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'

/** For a merchant who has left, or a link that was never true. */
export function UnknownMerchant({ onBack }: { onBack: () => void }) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'unknown' })
  const navigation = useKuvoNavigation()
  // The button always leads to the same screen, wherever the person came from; going back is left
  // to the caller through `onBack`.
  const openFront = () => navigation.navigate(FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU)
  return (
    <Page title={t('header')} onBack={onBack}>
      <EmptyState
        title={t('title')}
        description={t('description')}
        action={<Button.Primary onPress={openFront}>{t('shop')}</Button.Primary>}
      />
    </Page>
  )
}
