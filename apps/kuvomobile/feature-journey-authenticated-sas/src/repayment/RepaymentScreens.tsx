import { LendingModuleScreens } from '@kuvo/feature-module-lending'
import { useRepayment } from '@kuvo/feature-module-repayment'
import { useCreditLoad } from '@kuvo/shared-feature-lending'
import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { useAuth } from '@kuvo/shared-state'
import { NavigationHeader } from '@kuvo/ui-components'
import { FeatureModuleLendingRoutes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { SafeKeyboardWrapper, SafeWrapper } from './SafeWrapper'
import { useBackToEntryPoint } from './useBackToEntryPoint'

const useExit = () => useBackToEntryPoint().onBackToRepaymentEntryPointHandler

/** The phone's back button leaves the repayment. */
function useExitGuard() {
  const exit = useExit()
  useBackHandlerRemover(() => {
    exit()
    return true
  })
  return exit
}

function RepaymentPSEForm() {
  const { email, document } = useAuth()
  const navigation = useKuvoNavigation()
  return (
    <SafeKeyboardWrapper>
      <NavigationHeader size="sm" handleBack={() => navigation.goBack()} handleClose={useExit()} />
      <LendingModuleScreens.RepaymentPSEForm email={email} document={document} />
    </SafeKeyboardWrapper>
  )
}

function RepaymentFeedbackScreen() {
  const reference = useKuvoRoute<{ reference: string }>().params?.reference ?? ''
  const { reload } = useCreditLoad()
  const exit = useExit()
  useBackHandlerRemover()

  function leave() {
    exit()
    // Whatever became of the payment: the debt is what the server says now. Nobody waits here for it.
    void reload()
  }

  return (
    <SafeWrapper>
      <LendingModuleScreens.RepaymentFeedbackScreen reference={reference} onExit={leave} />
    </SafeWrapper>
  )
}

function RepaymentNequiConfirmationScreen() {
  const { phoneNumber = '', fullName = '' } = useAuth()
  const navigation = useKuvoNavigation()
  return (
    <SafeWrapper>
      <NavigationHeader size="sm" handleBack={() => navigation.goBack()} handleClose={useExit()} />
      <LendingModuleScreens.RepaymentNequiConfirmationScreen phoneNumber={phoneNumber} fullName={fullName} />
    </SafeWrapper>
  )
}

function RepaymentCorresponsalPINScreen() {
  const { paymentMethod } = useRepayment()
  const navigation = useKuvoNavigation()
  const exit = useExit()
  useBackHandlerRemover()

  function goBack() {
    if (paymentMethod) navigation.navigate(FeatureModuleLendingRoutes.REPAY_METHOD_SELECTION)
    else navigation.goBack()
  }

  return (
    <SafeWrapper>
      <NavigationHeader size="sm" handleBack={goBack} handleClose={exit} />
      <LendingModuleScreens.RepaymentCorresponsalPINScreen onExit={exit} />
    </SafeWrapper>
  )
}

function RepaymentCorresponsalPINSavedScreen() {
  const exit = useExitGuard()
  return (
    <SafeWrapper>
      <NavigationHeader size="sm" handleBack={exit} handleClose={exit} />
      <LendingModuleScreens.RepaymentCorresponsalPINSavedScreen />
    </SafeWrapper>
  )
}

/** Its own button begins anew; these lead out. */
export function RepaymentCorresponsalPINErrorScreen() {
  const exit = useExitGuard()
  return (
    <SafeWrapper>
      <NavigationHeader size="sm" handleClose={exit} />
      <LendingModuleScreens.RepaymentCorresponsalPINErrorScreen />
    </SafeWrapper>
  )
}

function RepayAmountSelectionScreen() {
  const exit = useExitGuard()
  return (
    <SafeKeyboardWrapper>
      <NavigationHeader size="sm" handleBack={exit} handleClose={exit} />
      <LendingModuleScreens.RepayAmountSelectionScreen />
    </SafeKeyboardWrapper>
  )
}

function RepaymentDRUOInformativeScreen() {
  const exit = useExit()
  useBackHandlerRemover()
  return (
    <SafeWrapper>
      <NavigationHeader size="sm" handleBack={exit} handleClose={exit} />
      <LendingModuleScreens.RepaymentDRUOInformativeScreen onExit={exit} />
    </SafeWrapper>
  )
}

function RepaymentUpToDateInformativeScreen() {
  const exit = useExit()
  useBackHandlerRemover()
  return (
    <SafeWrapper>
      <NavigationHeader size="sm" handleBack={exit} handleClose={exit} />
      <LendingModuleScreens.RepaymentUpToDateInformativeScreen onExit={exit} />
    </SafeWrapper>
  )
}

function RepaymentUnexpectedError() {
  const exit = useExitGuard()
  return (
    <SafeWrapper>
      <LendingModuleScreens.RepaymentUnexpectedError onExit={exit} />
    </SafeWrapper>
  )
}

function RepaymentMethodScreen() {
  const navigation = useKuvoNavigation()
  const exit = useExitGuard()
  return (
    <SafeWrapper>
      <NavigationHeader size="sm" handleBack={() => navigation.goBack()} handleClose={exit} />
      <LendingModuleScreens.RepaymentMethodScreen />
    </SafeWrapper>
  )
}

/** Lending's repayment screens, each with its header, its way back and its way out. */
export const RepaymentScreens = {
  RepaymentPSEForm,
  RepaymentFeedbackScreen,
  RepaymentNequiConfirmationScreen,
  RepaymentCorresponsalPINScreen,
  RepaymentCorresponsalPINSavedScreen,
  RepayAmountSelectionScreen,
  RepaymentDRUOInformativeScreen,
  RepaymentUpToDateInformativeScreen,
  RepaymentUnexpectedError,
  RepaymentMethodScreen,
}
