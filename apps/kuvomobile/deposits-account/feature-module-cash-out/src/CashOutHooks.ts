import { useCachedWithdrawalSimulation, useCreateWithdrawalSimulation } from './amount/simulation'
import { usePockets } from './amount/usePockets'
import { useBanks, useBanksCache, useBankValidations, useDocumentTypes } from './banks/banks'
import {
  useAddDepositsFavorite,
  useAddFavoriteAccount,
  useDeleteFavoriteAccount,
  useGetFavoriteAccounts,
  useGetFavoriteByAccount,
  useUpdateFavoriteAccount,
} from './favorites/favorites'
import { useCashOutEvents } from './flow/useCashOutEvents'
import { useGetAccountByAccountNumber } from './internal/useGetAccountByAccountNumber'
import { usePollingTransactionDetail } from './status/usePollingTransactionDetail'
import { useCreateAchTransfer, useCreateBreBTransfer, useCreateInternalTransfer } from './transfer/transfers'

export const CashOutHooks = {
  useAddDepositsFavorite,
  useAddFavoriteAccount,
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
  useGetAccountByAccountNumber,
  useGetFavoriteAccounts,
  useGetFavoriteByAccount,
  usePockets,
  usePollingTransactionDetail,
  useUpdateFavoriteAccount,
}
