import { useOpenSavings } from '@kuvo/shared-feature-deposits-account'
import type { ReactNode } from 'react'
import { contextOf } from '../../zone/contextOf'
import { useLeaveSheet } from '../../zone/KeySheet'

function useBreBKeysExitConfirmation() {
  const handleGoBack = useLeaveSheet()
  return {
    state: 'confirmation' as const,
    actions: {
      handleGoBack,
      handleExit: useOpenSavings(),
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
