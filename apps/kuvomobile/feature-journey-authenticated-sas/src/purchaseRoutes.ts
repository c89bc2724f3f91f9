import { LendingModuleScreens } from '@kuvo/feature-module-lending'
import { FeatureModuleLendingRoutes as Routes } from '@kuvo/util-navigation'
import type { repaymentRoutes } from './repayment/repaymentRoutes'

/** The stack's screens for following purchases and paying one off. */
export const purchaseRoutes: typeof repaymentRoutes = [
  [Routes.BNPL_TRANSACTION_DETAILS, () => LendingModuleScreens.BNPLTransactionDetailsScreen],
  [Routes.BNPN_TRANSACTION_DETAILS, () => LendingModuleScreens.BNPNTransactionDetailsScreen],
  [Routes.DIRECTED_PAYMENT_WELCOME, () => LendingModuleScreens.DirectedPaymentWelcomeScreen],
  [Routes.DIRECTED_PAYMENT_AMOUNT_INPUT, () => LendingModuleScreens.DirectedPaymentAmountInputScreen],
]
