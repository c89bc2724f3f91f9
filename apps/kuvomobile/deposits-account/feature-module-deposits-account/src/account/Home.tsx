import { YieldsBanner, YieldsInfo } from '../savingsFeatures'
import { AccountActions } from './AccountActions'
import { AccountBalance } from './AccountBalance'
import { HomeProvider, useHomeContext } from './HomeContext'
import { Loading } from './Loading'
import { Transactions } from './Transactions'

const UiStates = { Optimal, Loading, Inactive }

/** The account's own tab: the money, what to do with it, and where it came from and went. */
export const Home = () => (
  <HomeProvider>
    <Content />
  </HomeProvider>
)

function Content() {
  const { isLoading, isInactive } = useHomeContext().statuses
  if (isLoading) return <UiStates.Loading />
  return isInactive ? <UiStates.Inactive /> : <UiStates.Optimal />
}

function Optimal() {
  const { data, actions } = useHomeContext()
  const yields = data.details && { account: data.details, handleGoToYieldsSummary: actions.openYields }
  // A new account has nothing to be praised for yet.
  const hasEarned = data.details?.yieldsSummary?.previousDayYieldEarned?.raw !== 0
  return (
    <>
      <AccountBalance />
      <AccountActions />
      {yields && <YieldsInfo {...yields} />}
      {yields && hasEarned && <YieldsBanner {...yields} />}
      <Transactions />
    </>
  )
}

/** It earns nothing that could be praised. The money is in sight all the same. */
function Inactive() {
  return (
    <>
      <AccountBalance />
      <AccountActions />
      <Transactions />
    </>
  )
}
