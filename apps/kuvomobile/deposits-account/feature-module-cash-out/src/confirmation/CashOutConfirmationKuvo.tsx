import { useTranslation } from 'react-i18next'
import { useCreateInternalTransfer } from '../transfer/transfers'
import { TransferConfirmation } from './TransferConfirmation'
import { useDestination, useOrder, useTransferConfirmation } from './useTransferConfirmation'

function useCashOutConfirmationKuvo() {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.cash-out-confirmation.rows' })
  const { number } = useDestination()
  return useTransferConfirmation({
    create: useCreateInternalTransfer(),
    input: { ...useOrder(), destinationAccountNumber: number },
    destination: [{ label: t('kuvo-account'), value: number }],
  })
}

export const CashOutConfirmationKuvo = () => (
  <TransferConfirmation confirmation={useCashOutConfirmationKuvo()} variant="contrast" />
)
