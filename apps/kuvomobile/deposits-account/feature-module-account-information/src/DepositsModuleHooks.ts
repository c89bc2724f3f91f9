import {
  PendingNotificationValidator,
  usePendingNotifications,
  useTransactionDetail,
} from '@kuvo/shared-feature-deposits-account'
import { useDepositsAccount } from './data/useDepositsAccount'
import { useAmountVisibility } from './hooks/useAmountVisibility'
import { useDepositsActions } from './hooks/useDepositsActions'
import { useDepositsStoreUpdater } from './hooks/useDepositsStoreUpdater'

export const DepositsModuleHooks = {
  useAmountVisibility,
  useDepositsAccount,
  useDepositsActions,
  useDepositsStoreUpdater,
  PendingNotificationValidator,
  usePendingNotifications,
  useTransactionDetail,
}
