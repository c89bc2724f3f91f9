import { formatExactCurrency } from '@kuvo/currency-util-format'
import { TagReplacer } from '@kuvo/ui-components'
import { Button, Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { Bullet, OverCard } from '../components/OverCard'
import { useCashOutForm } from '../flow/CashOutProvider'
import { useCachedWithdrawalSimulation } from './simulation'

/** The tax on the amount that was typed, once it is known. */
function useCashOutGmfInfo() {
  const { getValues } = useCashOutForm()
  const simulation = useCachedWithdrawalSimulation({
    accountId: getValues('originAccount.id'),
    amount: getValues('amount'),
  })
  const [gmf] = simulation?.gmf ?? []
  return {
    gmfAmount: gmf?.amount || '0',
    exemptedAmount: gmf?.exemptedAmount || '0',
    message: simulation?.message || '',
    isAllowed: simulation?.isAllowed ?? false,
  }
}

const options = ['what', 'how-much', 'exempt'] as const

/** Explains the 4x1000, and what it is for this transfer. */
export function CashOutGmfInfo() {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.transfer-amount.gmf-modal' })
  const { gmfAmount, exemptedAmount, message } = useCashOutGmfInfo()
  return (
    <OverCard title={t('title')}>
      {(leave) => (
        <>
          {options.map((text) => (
            <BulletOption key={text} text={text} />
          ))}
          <Bullet>{t('amount', { amount: formatExactCurrency(gmfAmount) })}</Bullet>
          {Number(exemptedAmount) > 0 && (
            <Bullet>{t('exempted', { amount: formatExactCurrency(exemptedAmount) })}</Bullet>
          )}
          {message ? <Text.Body>{message}</Text.Body> : null}
          <Button.Primary isFullWidth onPress={leave}>
            {t('close')}
          </Button.Primary>
        </>
      )}
    </OverCard>
  )
}

function BulletOption({ text }: { text: (typeof options)[number] }) {
  const { t } = useTranslation('feature-module-cash-out', {
    keyPrefix: 'cash-out.screens.transfer-amount.gmf-modal.options',
  })
  return (
    <Bullet>
      <TagReplacer text={t(text)} tags={{ 0: <Text.Title intensity="strong" /> }} />
    </Bullet>
  )
}
