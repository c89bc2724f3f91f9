import {
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureModuleDepositsAccountRoutes,
  useReturnToCaller,
} from '@kuvo/util-navigation'
import type { ReactNode } from 'react'
import { contextOf } from '../../zone/contextOf'
import { useLeaveSheet } from '../../zone/KeySheet'

function useBreBKeysExitConfirmation() {
  const handleGoBack = useLeaveSheet()
  // A stack that stayed open would show its old step to whoever opens it next.
  const close = useReturnToCaller(FeatureModuleDepositsAccountRoutes.BRE_B)
  return {
    state: 'confirmation' as const,
    actions: {
      handleGoBack,
      handleExit: () => close(FeatureJourneyAuthenticatedCfRoutes.DEPOSITS, FeatureModuleDepositsAccountRoutes.HOME),
      handleRegisterKey: handleGoBack,
    },
  }
}

const [Context, useBreBKeysExitConfirmationContext] =
  contextOf<ReturnType<typeof useBreBKeysExitConfirmation>>('BreBKeysExitConfirmation')

export { useBreBKeysExitConfirmationContext }

export const BreBKeysExitConfirmationProvider = ({ children }: { children: ReactNode }) => (
  <Context value={useBreBKeysExitConfirmation()}>{children}</Context>
)
