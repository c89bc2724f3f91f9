import { Tab, TabList } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-kit'
import { TransactionConstants, type TransactionsTab } from '../tabs'

const { ALL, CASH_IN, CASH_OUT } = TransactionConstants.TRANSACTIONS_TABS

const tabs = [
  { value: ALL, icon: IconName.Coin },
  { value: CASH_IN, icon: IconName.ArrowLineDownLeft },
  { value: CASH_OUT, icon: IconName.ArrowLineUpRight },
]

interface TabsProps {
  selectedTab: TransactionsTab
  onTabChange: (tab: TransactionsTab) => void
  tabNames: Record<TransactionsTab, string>
}

export const Tabs = ({ selectedTab, onTabChange, tabNames }: TabsProps) => (
  <TabList color="interactive" defaultValue={tabs.findIndex(({ value }) => value === selectedTab)}>
    {tabs.map(({ value, icon }) => (
      <Tab key={value} icon={icon} onPress={() => onTabChange(value)}>
        {tabNames[value]}
      </Tab>
    ))}
  </TabList>
)
