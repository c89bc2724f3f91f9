import type { NavigationButton } from '@kuvo/deposits-ui-components'
import type { DepositsAction } from '@kuvo/feature-module-account-information'
import { DepositAccountStatus } from '@kuvo/shared-bff-util-documents'
import { IconName } from '@kuvo/ui-kit'
import { FeatureModuleDepositsAccountRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'

type NavigationOption = ComponentProps<typeof NavigationButton>

/** Where the account's owner can go from here. */
export function useDepositsActions(blockedOperations: readonly DepositsAction[], status?: DepositAccountStatus) {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.deposits-actions' })
  const navigation = useKuvoNavigation()
  const isClosed = status === DepositAccountStatus.Closed
  const option = (iconName: IconName, text: string, route: string, disabled: boolean): NavigationOption => ({
    iconName,
    text,
    disabled,
    onPress: () => navigation.navigate(route),
  })
  return {
    navigationOptionsList: [
      option(IconName.ArrowLineDownLeft, t('cash-in'), Routes.CASH_IN, blockedOperations.includes('cash-in')),
      option(IconName.ArrowLineUpRight, t('cash-out'), Routes.CASH_OUT, blockedOperations.includes('cash-out')),
      option(IconName.Wallet, t('pockets'), Routes.POCKETS, isClosed),
      option(IconName.CreditCardAlt, t('cards'), Routes.CARDS, isClosed),
    ],
  }
}
