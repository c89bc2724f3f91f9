// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { PendingNotificationCard } from './approvals/PendingNotificationCard'
export { APPROVAL, useApprovalOutcome } from './approvals/useApprovalOutcome'
export { CashOutHooks } from './CashOutHooks'
export { CashOutModuleComponents } from './CashOutModuleComponents'
export { CashOutNavigator } from './CashOutNavigator'
export { CashOutScreens } from './CashOutScreens'
export { useTransferOutcome } from './transfer/useTransferOutcome'
