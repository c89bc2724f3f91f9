import { FeatureModuleLendingRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'

/** The movements, among the credits. */
const MOVEMENTS = 2

export function useInfoMontoTotal() {
  const { t } = useTranslation('feature-module-bill-payments', { keyPrefix: 'screens.info-monto-total' })
  const navigation = useKuvoNavigation()
  return {
    text: { title: t('title'), body: t('body'), ctaSecondary: t('cta-secondary'), ctaPrimary: t('cta-primary') },
    actions: {
      handleClose: () => navigation.goBack(),
      handleViewCredits: () => navigation.getParent()?.navigate(FeatureModuleLendingRoutes.CREDITS, { tab: MOVEMENTS }),
    },
  }
}
