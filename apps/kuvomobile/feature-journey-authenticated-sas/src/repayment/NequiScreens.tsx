import { ampli } from '@kuvo/data-access-analytics'
import { LendingModuleScreens } from '@kuvo/feature-module-lending'
import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { useAuth } from '@kuvo/shared-state'
import { Header } from '@kuvo/ui-components'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { SafeWrapper } from './SafeWrapper'
import { useBackToEntryPoint } from './useBackToEntryPoint'

/** The phone's back button leaves the linking, from whichever screen. */
function useExitGuard() {
  const exit = useBackToEntryPoint().onBackToNequiEntryPointHandler
  useBackHandlerRemover(() => {
    exit()
    return true
  })
  return exit
}

function NequiSubscriptionAcceptance() {
  const { phoneNumber = '' } = useAuth()
  const exit = useExitGuard()
  return (
    <SafeWrapper>
      <Header onBack={exit} />
      <LendingModuleScreens.NequiSubscriptionAcceptance phoneNumber={phoneNumber} />
    </SafeWrapper>
  )
}

function NequiSubscriptionInformation() {
  const { phoneNumber = '', fullName = '' } = useAuth()
  const exit = useExitGuard()
  return (
    <SafeWrapper>
      <Header onBack={exit} />
      <LendingModuleScreens.NequiSubscriptionInformation phoneNumber={phoneNumber} fullName={fullName} />
    </SafeWrapper>
  )
}

function NequiSubscriptionWaiting() {
  const navigation = useKuvoNavigation()
  const exit = useExitGuard()

  function close() {
    ampli.selectCloseScreen()
    exit()
  }

  return (
    <SafeWrapper>
      <Header onBack={() => navigation.goBack()} onClose={close} />
      <LendingModuleScreens.NequiSubscriptionWaiting />
    </SafeWrapper>
  )
}

function NequiSubscriptionOnboarding() {
  const exit = useExitGuard()
  return (
    <SafeWrapper>
      <Header onBack={exit} />
      <LendingModuleScreens.NequiSubscriptionOnboarding />
    </SafeWrapper>
  )
}

/** An ending: its own buttons lead on. */
const outcome = (
  name: 'NequiSubscriptionError' | 'NequiSubscriptionSuccess' | 'NequiUnsubscribeSuccess' | 'NequiUnexpectedError',
) =>
  function NequiOutcome() {
    const exit = useExitGuard()
    const Screen = LendingModuleScreens[name]
    return (
      <SafeWrapper>
        <Screen onExit={exit} />
      </SafeWrapper>
    )
  }

/** Lending's screens for linking a Nequi wallet, as this journey hosts them. */
export const NequiScreens = {
  NequiSubscriptionAcceptance,
  NequiSubscriptionInformation,
  NequiSubscriptionWaiting,
  NequiSubscriptionError: outcome('NequiSubscriptionError'),
  NequiSubscriptionSuccess: outcome('NequiSubscriptionSuccess'),
  NequiSubscriptionOnboarding,
  NequiUnsubscribeSuccess: outcome('NequiUnsubscribeSuccess'),
  NequiUnexpectedError: outcome('NequiUnexpectedError'),
}
