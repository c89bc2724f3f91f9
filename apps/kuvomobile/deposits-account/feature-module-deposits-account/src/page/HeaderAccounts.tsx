import { Tab, TabList } from '@kuvo/ui-components'
import { useTranslation } from 'react-i18next'
import { useDepositsAccountContext } from './DepositsAccountContext'
import { DepositsAccountTab } from './tabs'

export function HeaderAccounts() {
  const { t } = useTranslation('feature-journey-authenticated-cf', { keyPrefix: 'headers' })
  const { data, actions } = useDepositsAccountContext()
  const { ACCOUNT, POCKETS, CARDS } = DepositsAccountTab
  return (
    <TabList color="interactive" defaultValue={data.tabScreen}>
      <Tab icon="piggy-bank" testID="tab-account" onPress={actions.handleTabChange(ACCOUNT)}>
        {t('account')}
      </Tab>
      <Tab icon="wallet" testID="tab-pockets" onPress={actions.handleTabChange(POCKETS)}>
        {t('pockets')}
      </Tab>
      <Tab icon="credit-card-alt" testID="tab-cards" onPress={actions.handleTabChange(CARDS)}>
        {t('cards')}
      </Tab>
    </TabList>
  )
}
