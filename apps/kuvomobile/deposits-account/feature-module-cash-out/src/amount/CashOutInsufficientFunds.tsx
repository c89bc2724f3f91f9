import { formatExactCurrency } from '@kuvo/currency-util-format'
import { DepositsModuleHooks } from '@kuvo/feature-module-account-information'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { Bullet, OverCard } from '../components/OverCard'
import { useCashOutForm } from '../flow/CashOutProvider'
import { taxOf, useCachedWithdrawalSimulation } from './simulation'
import { useOrigin } from './useOrigin'

/** Says how much is missing, and of what. */
export function CashOutInsufficientFunds() {
  const { t } = useTranslation('feature-module-cash-out', {
    keyPrefix: 'cash-out.screens.transfer-amount.insufficient-funds',
  })
  const amount = useCashOutForm().getValues('amount')
  const { accountId, account } = useOrigin()
  const simulation = useCachedWithdrawalSimulation({ accountId, amount })
  const tax = simulation ? taxOf(simulation) : 0
  const available = account?.balance?.available.raw ?? 0
  const { isMasked } = DepositsModuleHooks.useAmountVisibility()
  const missing = formatExactCurrency(amount + tax - available)
  // Whoever empties the account to close it may leave no peso behind, and a smaller amount pays less tax.
  const enoughFor = Math.floor((amount * available) / (amount + tax))
  return (
    <OverCard title={isMasked ? t('title-hidden') : t('title', { amount: missing })}>
      {(leave) => (
        <>
          {!isMasked && <Bullet>{t('available', { amount: formatExactCurrency(available) })}</Bullet>}
          <Bullet>{t('wanted', { amount: formatExactCurrency(amount) })}</Bullet>
          {tax > 0 && <Bullet>{t('tax', { amount: formatExactCurrency(tax) })}</Bullet>}
          {!isMasked && tax > 0 && enoughFor > 0 && (
            <Bullet>{t('enough-for', { amount: formatExactCurrency(enoughFor) })}</Bullet>
          )}
          <Button.Primary isFullWidth onPress={leave}>
            {t('change')}
          </Button.Primary>
        </>
      )}
    </OverCard>
  )
}
