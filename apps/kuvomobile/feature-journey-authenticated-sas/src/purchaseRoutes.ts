import { LendingModuleScreens } from '@kuvo/feature-module-lending'
import { FeatureModuleLendingRoutes as Routes } from '@kuvo/util-navigation'
import type { ComponentType } from 'react'

/** The stack's screens for following purchases and paying one off. */
export const purchaseRoutes: [name: string, getComponent: () => ComponentType][] = [
  [Routes.BNPL_TRANSACTION_DETAILS, () => LendingModuleScreens.BNPLTransactionDetailsScreen],
  [Routes.BNPN_TRANSACTION_DETAILS, () => LendingModuleScreens.BNPNTransactionDetailsScreen],
  [Routes.DIRECTED_PAYMENT_WELCOME, () => LendingModuleScreens.DirectedPaymentWelcomeScreen],
  [Routes.DIRECTED_PAYMENT_AMOUNT_INPUT, () => LendingModuleScreens.DirectedPaymentAmountInputScreen],
]
