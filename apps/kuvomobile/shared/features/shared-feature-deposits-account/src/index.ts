export { Account, useAccount, useCachedAccount } from './account'
export {
  Adapters,
  getAccountAdapter,
  getAccountByAccountNumberAdapter,
  getPocketsAdapter,
  getTransactionDetailV2,
  transactionDetailAdapter,
} from './adapters'
export {
  getPendingNotificationsAdapter,
  isPseConfirmationNotification,
  isPseOtpNotification,
  isThreeDsOtpNotification,
  PendingNotificationValidator,
  usePendingNotifications,
} from './pendingNotifications'
export { lookOf, mapAvatarColor, mapIconColor, mapIconName, mapTagType } from './statusLook'
export {
  TransactionDetail,
  useRefreshedTransactionDetail,
  useTransactionDetail,
  useTransactionDetailV2,
} from './transactionDetail'
export { useRefreshSavings } from './useRefreshSavings'
