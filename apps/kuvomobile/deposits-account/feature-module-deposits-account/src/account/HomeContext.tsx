import { DepositsModuleHooks } from '@kuvo/feature-module-account-information'
import { DepositAccountStatus } from '@kuvo/shared-bff-util-documents'
import { useAccount } from '@kuvo/shared-feature-deposits-account'
import { TransactionConstants, TransactionsHooks } from '@kuvo/shared-feature-deposits-transactions'
import { useRefetchOnReturn, useShareLinks } from '@kuvo/shared-hooks'
import { useAuth } from '@kuvo/shared-state'
import {
  FeatureModuleDepositsAccountRoutes,
  FeatureModuleDepositsYieldsRoutes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { createContext, type ReactNode, use, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDepositsAccountContext } from '../page/DepositsAccountContext'

const { TRANSACTIONS_TABS, TAB_TO_DIRECTION } = TransactionConstants

export const DEPOSITS_ACTIVE_Statuses: DepositAccountStatus[] = [
  DepositAccountStatus.Active,
  DepositAccountStatus.Frozen,
]

const PAGE_SIZE = 10

function useHome() {
  const { t } = useTranslation('feature-journey-authenticated-cf', { keyPrefix: 'home.account' })
  const { account } = useDepositsAccountContext().data
  const { accountId, accountNumber, status } = account
  const [selectedTab, setSelectedTab] = useState<keyof typeof TRANSACTIONS_TABS>(TRANSACTIONS_TABS.ALL)
  const details = useAccount({ accountId })
  const transactions = TransactionsHooks.useTransactionsList({
    accountId,
    accountNumber,
    direction: TAB_TO_DIRECTION[selectedTab],
    first: PAGE_SIZE,
  })
  const { blockedOperations } = DepositsModuleHooks.useDepositsActions()
  const { shareLink } = useShareLinks()
  const { fullName } = useAuth()
  const navigation = useKuvoNavigation()
  useRefetchOnReturn(details.refetch)
  return {
    data: { account, details: details.data, selectedTab, blockedOperations },
    statuses: { isLoading: !accountId, isInactive: !DEPOSITS_ACTIVE_Statuses.includes(status) },
    transactions: { ...transactions, setSelectedTab },
    actions: {
      shareAccount: () => void shareLink(t('share', { name: fullName, number: accountNumber })),
      openYields: () =>
        navigation.navigate(FeatureModuleDepositsAccountRoutes.YIELDS, {
          screen: FeatureModuleDepositsYieldsRoutes.YIELDS_SUMMARY,
        }),
    },
  }
}

const HomeContext = createContext<ReturnType<typeof useHome> | null>(null)

export const HomeProvider = ({ children }: { children: ReactNode }) => (
  <HomeContext value={useHome()}>{children}</HomeContext>
)

export function useHomeContext() {
  const home = use(HomeContext)
  if (!home) throw new Error('useHomeContext must be used within a HomeProvider')
  return home
}
