import { useTranslation } from 'react-i18next'
import { isAnswer, useGetAccountByBreBKey } from '../bre-b/keys'
import { useCashOutContext } from '../flow/CashOutProvider'
import { useCreateBreBTransfer } from '../transfer/transfers'
import { TransferConfirmation } from './TransferConfirmation'
import { RecipientChangedError, useDestination, useOrder, useTransferConfirmation } from './useTransferConfirmation'

function useCashOutConfirmationBreB() {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.cash-out-confirmation.rows' })
  const { accountId } = useCashOutContext().account
  const { number, breBKey = '', financialInstitution } = useDestination()
  const { refetch } = useGetAccountByBreBKey({ keyValue: breBKey, accountId })
  return useTransferConfirmation({
    create: useCreateBreBTransfer(),
    input: { ...useOrder(), keyValue: breBKey },
    destination: [
      { label: t('key'), value: breBKey },
      ...(financialInstitution ? [{ label: t('bank'), value: financialInstitution }] : []),
    ],
    // The transfer names the key alone, and a key can move to another account while somebody reads.
    async verify() {
      const { data, error } = await refetch()
      if (error && !isAnswer(error)) throw error
      if (data?.number !== number || error) throw new RecipientChangedError('The key belongs to another account now')
    },
  })
}

export const CashOutConfirmationBreB = () => (
  <TransferConfirmation confirmation={useCashOutConfirmationBreB()} variant="neutral" />
)
