import { CheckoutIntentOffer } from '@kuvo/feature-journey-orchestrator'
import { useCreditLoad } from '@kuvo/shared-feature-lending'
import { useHideSplashScreen } from '@kuvo/shared-hooks'
import { LoadingState } from './LoadingState'
import { OptimalHome } from './OptimalHome'

const HomeScreenUIStates = { LoadingState, OptimalHome }

/** Waits for the client's credit alone: the shop's part comes in later, or stays away. */
export function Home() {
  const { loadStatus } = useCreditLoad()
  useHideSplashScreen()
  return (
    <>
      {loadStatus === 'pending' ? <HomeScreenUIStates.LoadingState /> : <HomeScreenUIStates.OptimalHome />}
      <CheckoutIntentOffer />
    </>
  )
}
