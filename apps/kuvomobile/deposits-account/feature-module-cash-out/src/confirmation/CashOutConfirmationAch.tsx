import { DepositTransactionAccountType, IdentificationType } from '@kuvo/shared-bff-util-documents'
import { useTranslation } from 'react-i18next'
import { ACCOUNT_TYPE_LABELS } from '../ach/AccountTypeRadioGroup'
import { useBanks, useBanksCache } from '../banks/banks'
import { useCreateAchTransfer } from '../transfer/transfers'
import { TransferConfirmation } from './TransferConfirmation'
import { useDestination, useOrder, useTransferConfirmation } from './useTransferConfirmation'

function useCashOutConfirmationAch() {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens' })
  const { number, type = DepositTransactionAccountType.Savings, financialInstitution = '', holder } = useDestination()
  const document = holder.nationalIdentification ?? { type: IdentificationType.Cc, number: '' }
  // A favourite comes here without the step that reads the banks.
  useBanks()
  const bank = useBanksCache().getBankNameById(financialInstitution)
  return useTransferConfirmation({
    create: useCreateAchTransfer(),
    input: {
      ...useOrder(),
      destinationAccount: {
        bankCode: financialInstitution,
        number,
        type,
        holderName: holder.name,
        documentType: document.type,
        documentNumber: document.number,
      },
    },
    destination: [
      ...(bank ? [{ label: t('cash-out-confirmation.rows.bank'), value: bank }] : []),
      { label: t(`bank-selection.form.account-type.options.${ACCOUNT_TYPE_LABELS[type]}`), value: number },
      { label: t('cash-out-confirmation.rows.document'), value: document.number },
    ],
  })
}

export const CashOutConfirmationAch = () => (
  <TransferConfirmation confirmation={useCashOutConfirmationAch()} variant="neutral" />
)
