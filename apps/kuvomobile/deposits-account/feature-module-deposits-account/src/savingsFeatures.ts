// What the savings features bring to the savings page and to both journeys. Whoever builds one changes the lines below
// its heading and no others, so that several people can work here at once; the README beside `src` shows how.

import { lazyScreen } from '@kuvo/util-navigation'
import type { NotificationCards } from './savingsTypes'

// ---- Opening an account: its stack, and the way in, which goes on with an opening that has begun

import { FinancialProductAcquisitionHooks } from '@kuvo/feature-module-financial-product-acquisition'

export const Opening = lazyScreen(
  () => import('@kuvo/feature-module-financial-product-acquisition'),
  'FinancialProductAcquisitionStackNavigator',
)

export const useNavigateToCurrentProcess = () => FinancialProductAcquisitionHooks.useNavigateToCurrentProcess()

// ---- Money that comes in: its stack

export const CashIn = lazyScreen(() => import('@kuvo/feature-module-cash-in'), 'CashInNavigator')

// ---- Money that goes out: its stack, and a card for each kind of payment or code that waits for its person

export const CashOut = lazyScreen(() => import('@kuvo/feature-module-cash-out'), 'CashOutNavigator')

const WaitingCard = lazyScreen(() => import('@kuvo/feature-module-cash-out'), 'PendingNotificationCard')

export const notificationCards: NotificationCards = {
  PseConfirmationNotification: WaitingCard,
  PseOtpNotification: WaitingCard,
  ThreeDsOtpNotification: WaitingCard,
}

// ---- Keys for transfers: their stack

export const Keys = lazyScreen(() => import('@kuvo/feature-module-bre-b'), 'BreBNavigation')

// ---- Debit cards: their tab on the page, and their screens

export {
  CardsManagementHomeScreen as CardsTab,
  useCardManagementNavigator,
} from '@kuvo/feature-module-cards-management'

// ---- Pockets: their tab on the page, and their stack

export const PocketsTab = lazyScreen(() => import('@kuvo/feature-module-pockets'), 'DepositsPocketsHomeScreen')

export const Pockets = lazyScreen(() => import('@kuvo/feature-module-pockets'), 'DepositsPocketsNavigator')

// ---- Earnings: their stack, and the two ways there that stand on the page

export const Yields = lazyScreen(() => import('@kuvo/feature-module-yields'), 'DepositsAccountYieldsNavigator')

const waysToYields = async () => (await import('@kuvo/feature-module-yields')).YieldsComponents

export const YieldsInfo = lazyScreen(waysToYields, 'YieldsInfo')

export const YieldsBanner = lazyScreen(waysToYields, 'YieldsBanner')

// ---- Settings of the account: their screens

export { useSettingsAccountNavigator } from '@kuvo/feature-module-settings'
