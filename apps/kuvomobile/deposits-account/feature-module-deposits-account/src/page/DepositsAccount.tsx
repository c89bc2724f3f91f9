import type { ComponentType } from 'react'
import { Home } from '../account/Home'
import { CardsTab, PocketsTab } from '../savingsFeatures'
import { ACCOUNT_STATUS_COMPONENT_BY_STATUS, UiStates } from '../states/UiStates'
import { DepositsAccountProvider, useDepositsAccountContext } from './DepositsAccountContext'
import { Footer } from './Footer'
import { HeaderAccounts } from './HeaderAccounts'
import { HeaderTitle } from './HeaderTitle'
import { PageFrame } from './PageFrame'
import { DepositsAccountTab } from './tabs'

const tabs: Record<DepositsAccountTab, ComponentType> = {
  [DepositsAccountTab.ACCOUNT]: Home,
  [DepositsAccountTab.POCKETS]: PocketsTab,
  [DepositsAccountTab.CARDS]: CardsTab,
}

/** Somebody's savings, or the way to have some. */
export const DepositsAccount = () => (
  <DepositsAccountProvider>
    <Content />
  </DepositsAccountProvider>
)

function Content() {
  const { data, statuses, actions } = useDepositsAccountContext()
  if (statuses.isUnread || statuses.isError) return <UiStates.Error />
  if (statuses.isLoading) return <UiStates.Loading />
  if (!statuses.isCreated) return <UiStates.NotCreated />
  // A status that came after this app has no notice: the money is in sight all the same.
  const Status = ACCOUNT_STATUS_COMPONENT_BY_STATUS[data.account.status] ?? UiStates.Optimal
  const SelectedTab = tabs[data.tabScreen]
  return (
    <PageFrame footer={<Footer />} onRefresh={actions.handleRefresh}>
      <HeaderTitle />
      <Status />
      <HeaderAccounts />
      <SelectedTab />
    </PageFrame>
  )
}
