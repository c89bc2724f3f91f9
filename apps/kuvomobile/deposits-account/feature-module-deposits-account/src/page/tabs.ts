import { FeatureModuleDepositsAccountRoutes as Routes } from '@kuvo/util-navigation'

/** The page's tabs, by their place. */
export enum DepositsAccountTab {
  ACCOUNT = 0,
  POCKETS = 1,
  CARDS = 2,
}

export const CURRENT_TAB_BY_SCREEN: Record<string, DepositsAccountTab | undefined> = {
  [Routes.CARDS]: DepositsAccountTab.CARDS,
  [Routes.HOME]: DepositsAccountTab.ACCOUNT,
  [Routes.POCKETS]: DepositsAccountTab.POCKETS,
}

const screens = [Routes.HOME, Routes.POCKETS, Routes.CARDS]

export const screenOf = (tab: DepositsAccountTab) => screens[tab]
