import { EmptyState } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { FeatureModuleLendingRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'

/** For whoever follows an old link, or one that was meant for somebody else. */
export function NoSuchPurchase() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'transactions.details.not-found' })
  const navigation = useKuvoNavigation()
  return (
    <EmptyState
      title={t('title')}
      description={t('description')}
      action={
        <Button.Primary onPress={() => navigation.navigate(FeatureModuleLendingRoutes.CREDITS, { tab: 2 })}>
          {t('cta')}
        </Button.Primary>
      }
    />
  )
}
