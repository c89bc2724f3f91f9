import { BenefitsModuleScreens } from '@kuvo/feature-module-benefits'
import { RepaymentModuleScreens } from '@kuvo/feature-module-repayment'
import { joinRegistries } from '@kuvo/utils'
import { BalancePlaceholderScreen } from './credits/BalancePlaceholderScreen'
import { BalanceScreen } from './credits/BalanceScreen'
import { CreditsPlaceholderScreen } from './credits/CreditsPlaceholderScreen'
import { CreditsScreen } from './credits/CreditsScreen'
import { BNPLTransactionDetailsScreen } from './transactions/details/BNPLTransactionDetailsScreen'
import { BNPNTransactionDetailsScreen } from './transactions/details/BNPNTransactionDetailsScreen'

const own = {
  get BalancePlaceholderScreen() {
    return BalancePlaceholderScreen
  },
  get BalanceScreen() {
    return BalanceScreen
  },
  get CreditsScreen() {
    return CreditsScreen
  },
  get BNPLTransactionDetailsScreen() {
    return BNPLTransactionDetailsScreen
  },
  get BNPNTransactionDetailsScreen() {
    return BNPNTransactionDetailsScreen
  },
  get CreditsPlaceholderScreen() {
    return CreditsPlaceholderScreen
  },
}

/** The screens that journeys host, each read when it is first opened. */
export const LendingModuleScreens = joinRegistries(own, BenefitsModuleScreens, RepaymentModuleScreens)
