import { Text } from '@kuvo/ui-kit'
import { Envs } from '@kuvo/util-environment'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'

/** Of paying with the credit line. */
export function TermsLink() {
  const { t } = useTranslation('feature-module-bill-payments')
  const navigation = useKuvoNavigation()
  const open = () =>
    navigation.navigate(FeatureMarketplaceRoutes.FEATURE_MODULE_IN_APP_BROWSER, { url: Envs.BILL_PAYMENTS_TYC_URL })
  return (
    <Text.Legal underlined align="center" intensity="600" onPress={open}>
      {t('terms')}
    </Text.Legal>
  )
}
