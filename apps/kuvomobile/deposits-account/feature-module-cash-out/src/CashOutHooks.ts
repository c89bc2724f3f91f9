import { useTransactionDetail } from '@kuvo/shared-feature-deposits-account'
import { useCachedWithdrawalSimulation, useCreateWithdrawalSimulation } from './amount/simulation'
import { usePockets } from './amount/usePockets'
import {
  useAuthorizePseTransaction,
  useGetPseConfirmationDetails,
  useGetPseOtpDetails,
  useGetThreeDsOtpDetails,
} from './approvals/payments'
import { useBanks, useBanksCache, useBankValidations, useDocumentTypes } from './banks/banks'
import { useDecodeBreBQr, useGetAccountByBreBKey, useResolveBreBKey } from './bre-b/keys'
import {
  useAddDepositsFavorite,
  useAddFavoriteAccount,
  useDeleteFavoriteAccount,
  useGetFavoriteAccounts,
  useGetFavoriteByAccount,
  useUpdateFavoriteAccount,
} from './favorites/favorites'
import { useFavoriteAccountForm } from './favorites/useFavoriteAccountForm'
import { useCashOutEvents } from './flow/useCashOutEvents'
import { useGetAccountByAccountNumber } from './internal/useGetAccountByAccountNumber'
import { usePollingTransactionDetail } from './status/usePollingTransactionDetail'
import { useCreateAchTransfer, useCreateBreBTransfer, useCreateInternalTransfer } from './transfer/transfers'

export const CashOutHooks = {
  useAddDepositsFavorite,
  useAddFavoriteAccount,
  useAuthorizePseTransaction,
  useBanks,
  useBanksCache,
  useBankValidations,
  useCachedWithdrawalSimulation,
  useCashOutEvents,
  useCreateAchTransfer,
  useCreateBreBTransfer,
  useCreateInternalTransfer,
  useCreateWithdrawalSimulation,
  useDeleteFavoriteAccount,
  useDocumentTypes,
  useDecodeBreBQr,
  useFavoriteAccountForm,
  useGetAccountByAccountNumber,
  useGetAccountByBreBKey,
  useGetFavoriteAccounts,
  useGetFavoriteByAccount,
  useGetPseConfirmationDetails,
  useGetPseOtpDetails,
  useGetThreeDsOtpDetails,
  usePockets,
  usePollingTransactionDetail,
  useGetTransactionDetail: useTransactionDetail,
  useResolveBreBKey,
  useUpdateFavoriteAccount,
}
