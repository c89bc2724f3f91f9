import { Button, Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { OverCard } from '../components/OverCard'

/** What it means that a seller's payments need no approval any more. */
export function RecurrentPaymentInfoModal() {
  const { t } = useTranslation('feature-module-cash-out', {
    keyPrefix: 'cash-out.screens.pse-payment-confirmation.recurrent-payment.info',
  })
  return (
    <OverCard title={t('title')}>
      {(leave) => (
        <>
          <Text.Body variant="large">{t('description')}</Text.Body>
          <Button.Primary isFullWidth onPress={leave}>
            {t('close')}
          </Button.Primary>
        </>
      )}
    </OverCard>
  )
}
