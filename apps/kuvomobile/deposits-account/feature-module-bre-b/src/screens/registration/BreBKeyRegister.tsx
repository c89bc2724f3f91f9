import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { contextOf } from '../../zone/contextOf'
import { KeySheet, SheetMessage, useLeaveSheet } from '../../zone/KeySheet'

interface Register {
  state: 'error'
  actions: { handleGoBack: () => void }
}

const [Context, useBreBKeyRegisterContext] = contextOf<Register>('BreBKeyRegister')

const BreBKeyRegisterProvider = ({ children }: { children: ReactNode }) => (
  <Context value={{ state: 'error', actions: { handleGoBack: useLeaveSheet() } }}>{children}</Context>
)

/** The key wasn't registered, and nothing says why. */
export const BreBKeyRegister = () => (
  <BreBKeyRegisterProvider>
    <Content />
  </BreBKeyRegisterProvider>
)

function Content() {
  const State = UiStates[useBreBKeyRegisterContext().state]
  return <State />
}

function ErrorState() {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.bre-b-key-register.error' })
  const { handleGoBack } = useBreBKeyRegisterContext().actions
  return (
    <KeySheet title={t('title')} onClose={handleGoBack}>
      <SheetMessage description={t('description')} actionLabel={t('action-label')} onPress={handleGoBack} />
    </KeySheet>
  )
}

const UiStates = { error: ErrorState }
