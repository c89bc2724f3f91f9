import { TransactionConstants } from '@kuvo/shared-feature-deposits-transactions'
import { Tab, TabList } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'

const { ALL, CASH_IN, CASH_OUT } = TransactionConstants.TRANSACTIONS_TABS
export type TransactionsTab = keyof typeof TransactionConstants.TRANSACTIONS_TABS

const tabs = [
  { value: ALL, icon: IconName.Coin, text: 'all' },
  { value: CASH_IN, icon: IconName.ArrowLineDownLeft, text: 'cash-in' },
  { value: CASH_OUT, icon: IconName.ArrowLineUpRight, text: 'cash-out' },
] as const

interface TabsProps {
  selectedTab: TransactionsTab
  onTabChange: (tab: TransactionsTab) => void
}

function Tabs({ selectedTab, onTabChange }: TabsProps) {
  const { t } = useTranslation('feature-module-pockets', { keyPrefix: 'pockets.transactions-list.tabs' })
  return (
    <TabList color="interactive" defaultValue={tabs.findIndex(({ value }) => value === selectedTab)}>
      {tabs.map(({ value, icon, text }) => (
        <Tab key={value} icon={icon} onPress={() => onTabChange(value)}>
          {t(text)}
        </Tab>
      ))}
    </TabList>
  )
}

export const Fragments = { Tabs }
