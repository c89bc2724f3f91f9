/*
 * Lists what each company offers, as icon and translation key, in the order in which it is shown.
 */
import { IconName } from '@kuvo/ui-kit'

export const KUVO_CF_PRODUCTS = [{ icon: IconName.PiggyBank, label: 'products.cf.savings-account' }] as const

export const KUVO_SAS_PRODUCTS = [
  { icon: IconName.Coin, label: 'products.sas.flex-credits' },
  { icon: IconName.Coins, label: 'products.sas.credits' },
  { icon: IconName.Handbag, label: 'products.sas.marketplace' },
] as const
