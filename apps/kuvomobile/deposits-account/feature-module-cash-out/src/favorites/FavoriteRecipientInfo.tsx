import { Button, Text } from '@kuvo/ui-kit'
import { FeatureModuleCashFlowCashOutRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { RouteSheet } from '../components/RouteSheet'
import { useCashOutContext } from '../flow/CashOutProvider'

/** Before another account of a favourite is typed. Its way on lies over the choice of the bank, where back leads. */
export function FavoriteRecipientInfo() {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.favorite-recipient' })
  const { favorite } = useCashOutContext()
  const navigation = useKuvoNavigation()
  const isGoingOn = useRef(false)

  function leave() {
    navigation.navigate(Routes.CASH_OUT_BANK_SELECTION)
    if (isGoingOn.current) navigation.navigate(Routes.CASH_OUT_RECIPIENT_INFO)
  }
  return (
    <RouteSheet title={favorite?.nickname ?? t('title')} onClosed={leave}>
      {(close) => (
        <>
          <Text.Body variant="large">{t('description')}</Text.Body>
          <Button.Primary
            isFullWidth
            onPress={() => {
              isGoingOn.current = true
              close()
            }}
          >
            {t('continue')}
          </Button.Primary>
        </>
      )}
    </RouteSheet>
  )
}
