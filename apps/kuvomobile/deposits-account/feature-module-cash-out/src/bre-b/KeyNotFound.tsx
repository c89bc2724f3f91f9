import { Button, Text } from '@kuvo/ui-kit'
import { FeatureModuleCashFlowCashOutRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { RouteSheet } from '../components/RouteSheet'

/** Nobody has this key. It leads back to where it was typed. */
export function KeyNotFound() {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.bre-b-key-not-found' })
  const navigation = useKuvoNavigation()
  return (
    <RouteSheet title={t('title')} onClosed={() => navigation.navigate(Routes.CASH_OUT_BRE_B_KEY_SELECTION)}>
      {(close) => (
        <>
          <Text.Body variant="large">{t('description')}</Text.Body>
          <Button.Primary isFullWidth onPress={close}>
            {t('action-label')}
          </Button.Primary>
        </>
      )}
    </RouteSheet>
  )
}
