import { FeatureModuleDepositsPocketsRoutes as Routes } from '@kuvo/util-navigation'

export const POCKETS_HEADER_TITLE_KEY_BY_SCREEN_NAME = {
  [Routes.ONBOARDING]: 'onboarding',
  [Routes.POCKET_DETAIL]: 'pocket-detail',
  [Routes.POCKET_YIELD]: 'pocket-yield',
  [Routes.POCKET_SETTINGS]: 'pocket-settings',
  [Routes.CREATE_POCKET_NAME]: 'create-pocket-name',
  [Routes.CREATE_POCKET_CATEGORY]: 'create-pocket-category',
  [Routes.CREATE_POCKET_AMOUNT]: 'create-pocket-amount',
  [Routes.EDIT_POCKET_NAME]: 'edit-pocket-name',
  [Routes.EDIT_POCKET_CATEGORY]: 'edit-pocket-category',
  [Routes.LOCK_POCKET_CONFIRMATION]: 'lock-pocket-confirmation',
  [Routes.POCKET_DEPOSIT_AMOUNT]: 'pocket-deposit',
  [Routes.POCKET_WITHDRAW_AMOUNT]: 'pocket-withdraw',
  [Routes.POCKETS_FAQS]: 'pockets-faqs',
} as const

export const isTitled = (name: string): name is keyof typeof POCKETS_HEADER_TITLE_KEY_BY_SCREEN_NAME =>
  Object.hasOwn(POCKETS_HEADER_TITLE_KEY_BY_SCREEN_NAME, name)
