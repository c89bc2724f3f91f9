import type { Message, NavigationButton } from '@kuvo/deposits-ui-components'
import { DepositsModuleHooks } from '@kuvo/feature-module-account-information'
import { BreBKeyStatus, DepositAccountStatus } from '@kuvo/shared-bff-util-documents'
import { TransactionConstants, TransactionsHooks } from '@kuvo/shared-feature-deposits-transactions'
import { useDepositsAccount } from '@kuvo/shared-state'
import { IconName, type TextProps } from '@kuvo/ui-kit'
import { FeatureModuleDepositsBreBRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { type ComponentProps, type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useBreBContext } from '../../zone/BreBContext'
import { contextOf } from '../../zone/contextOf'
import { useOpenRegistration } from '../onboarding/useOpenRegistration'
import { BreBKeysHomeConstants } from './BreBKeysHomeConstants'

const { TRANSACTIONS_TABS, TAB_TO_DIRECTION } = TransactionConstants

const PAGE_SIZE = 10

export interface MessageItem extends Omit<ComponentProps<typeof Message>, 'children'> {
  title: string
  subtitle: string
  textColor: TextProps['color']
  textIntensity: TextProps['intensity']
  subtextIntensity?: TextProps['intensity']
}

export interface ActionItem extends Pick<ComponentProps<typeof NavigationButton>, 'text' | 'iconName' | 'disabled'> {
  id: string
  onPress: () => void
}

function useMessages(): MessageItem[] {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.bre-b-keys-home.status' })
  const key = BreBKeysHomeConstants[useDepositsAccount().account.status]
  const [closedKey, setClosedKey] = useState<string>()
  if (!key || key === closedKey) return []
  return [
    {
      title: t(`${key}.title`),
      subtitle: t(`${key}.subtitle`),
      variant: 'yellow',
      intensity: '100',
      iconName: IconName.Close,
      onClose: () => setClosedKey(key),
      textColor: 'neutral',
      textIntensity: 'strong',
      subtextIntensity: 'default',
    },
  ]
}

function useActions(): ActionItem[] {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.bre-b-keys-home.actions' })
  const { data, status } = useBreBContext()
  const { blockedOperations } = DepositsModuleHooks.useDepositsActions()
  const { account } = useDepositsAccount()
  const openRegistration = useOpenRegistration()
  const navigation = useKuvoNavigation()
  const takesNothing = blockedOperations.includes('cash-in') || account.status === DepositAccountStatus.ClientDeath
  const isKnown = !status.isLoadingKeys && !status.isErrorGettingKeys
  const hasActive = data.keysAlreadyRegistered.some(
    ({ registeredKey }) => registeredKey?.status === BreBKeyStatus.Active,
  )
  return [
    { id: 'keys', text: t('keys'), iconName: IconName.Key, onPress: () => navigation.navigate(Routes.KEYS_LIST) },
    { id: 'new', text: t('new'), iconName: IconName.Add, disabled: takesNothing, onPress: openRegistration },
    {
      id: 'share',
      text: t('share'),
      iconName: IconName.ShareNetwork,
      disabled: isKnown && !hasActive,
      onPress: () => navigation.navigate(Routes.BRE_B_SHARE_KEYS),
    },
  ]
}

function useBreBKeysHome() {
  const { accountId, accountNumber } = useDepositsAccount().account
  const [selectedTab, setSelectedTab] = useState<keyof typeof TRANSACTIONS_TABS>(TRANSACTIONS_TABS.ALL)
  const transactions = TransactionsHooks.useTransactionsList({
    accountId,
    accountNumber,
    direction: TAB_TO_DIRECTION[selectedTab],
    first: PAGE_SIZE,
  })
  return {
    data: { messageList: useMessages(), actionsList: useActions(), selectedTab },
    transactions: { ...transactions, setSelectedTab },
  }
}

const [Context, useBreBKeysHomeContext] = contextOf<ReturnType<typeof useBreBKeysHome>>('BreBKeysHome')

export { useBreBKeysHomeContext }

export const BreBKeysHomeProvider = ({ children }: { children: ReactNode }) => (
  <Context value={useBreBKeysHome()}>{children}</Context>
)
