import { IdentityVerificationHooks, PhoneValidationEvents } from '@kuvo/feature-identity-verification'
import {
  navigateToPseRef,
  startIdvRef,
  startPhoneValidationRef,
  stopPollingRef,
} from '@kuvo/shared-feature-orchestrator-flow'
import { useEventListener } from '@kuvo/util-event-bus'
import { FeatureJourneyCheckoutRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent } from 'react'

const { FEATURE_JOURNEY_CHECKOUT_MAIN, FEATURE_JOURNEY_CHECKOUT_PSE } = FeatureJourneyCheckoutRoutes

/** How the steps reach the screens of others, and the people the journey again afterwards. */
export function useHandOvers({ stopPolling, startPolling }: { stopPolling: () => void; startPolling: () => void }) {
  const navigation = useKuvoNavigation()
  const { startVerificationProcess } = IdentityVerificationHooks.useStartIdentityVerificationProcess()
  const { startCellphoneValidationProcess } = IdentityVerificationHooks.useStartCellphoneValidationProcess()

  const startIdvProcess = (applicationId: string) =>
    startVerificationProcess({
      referenceId: applicationId,
      origin: 'ORIGINATION',
      originStackNavigator: FEATURE_JOURNEY_CHECKOUT_MAIN,
    })
  const openBank = (paymentUrl: string, checkoutId: string) =>
    navigation.navigate(FEATURE_JOURNEY_CHECKOUT_PSE, { paymentUrl, checkoutId })

  // It is told before the check's own code is there to hear it.
  useEventListener(PhoneValidationEvents.START_PHONE_VALIDATION, (payload) => {
    const { cellphoneValidationId } = (payload ?? {}) as { cellphoneValidationId?: string }
    if (!cellphoneValidationId) return
    startCellphoneValidationProcess({
      processId: cellphoneValidationId,
      originStackNavigator: FEATURE_JOURNEY_CHECKOUT_MAIN,
    })
  })

  const startIdv = useEffectEvent(startIdvProcess)
  const stop = useEffectEvent(stopPolling)
  const start = useEffectEvent(startPolling)
  const open = useEffectEvent(openBank)
  useEffect(() => {
    startIdvRef.current = (applicationId) => startIdv(applicationId)
    stopPollingRef.current = () => stop()
    navigateToPseRef.current = (paymentUrl, checkoutId) => open(paymentUrl, checkoutId)
    // What is needed comes with the event that follows.
    startPhoneValidationRef.current = () => {}
    return () => {
      startIdvRef.current = () => {}
      stopPollingRef.current = () => {}
      navigateToPseRef.current = () => {}
    }
  }, [])

  // Asking stops before the identity is checked: whoever returns has to learn what came of it.
  useEffect(() => navigation.addListener('focus', () => start()), [navigation])
  return { startIdvProcess }
}
