import { useOpenSavings } from '@kuvo/shared-feature-deposits-account'
import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { useTranslation } from 'react-i18next'
import { BankCover } from '../../components/BankCover'
import { useCashInLoading } from './useCashInLoading'

/** Between the bank and the result. */
export function CashInLoading() {
  const { t } = useTranslation('feature-module-cash-in', { keyPrefix: 'cash-in.screens.loading' })
  const leave = useOpenSavings()
  useBackHandlerRemover()
  useCashInLoading()
  return <BankCover title={t('title')} onClose={leave} />
}
