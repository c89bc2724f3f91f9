import {
  DepositAccountTransferType as Method,
  DepositFavoriteAccountType as Type,
} from '@kuvo/shared-bff-util-documents'
import { useTranslation } from 'react-i18next'
import type { DepositsFavoriteAccount } from './favorites'

const typeKeys = {
  [Type.Checking]: 'checking',
  [Type.ElectronicDeposit]: 'electronic-deposit',
  [Type.Savings]: 'savings',
} as const

/** "Cuenta de ahorros terminada en 4410", "Llave @camitorres" */
export function useAccountLabel() {
  const { t } = useTranslation('feature-module-cash-out', {
    keyPrefix: 'cash-out.screens.favorite-accounts.account-label',
  })
  return ({ method, number, type }: DepositsFavoriteAccount) =>
    method === Method.BreB
      ? t('key', { accountNumber: number })
      : t(typeKeys[type] ?? 'savings', { accountNumber: number.slice(-4) })
}
