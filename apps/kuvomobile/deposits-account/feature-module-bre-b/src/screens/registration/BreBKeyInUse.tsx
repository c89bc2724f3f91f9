import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { contextOf } from '../../zone/contextOf'
import { KeySheet, SheetMessage, useLeaveSheet } from '../../zone/KeySheet'

const [Context, useBreBKeyInUseContext] = contextOf<{ actions: { handleGoBack: () => void } }>('BreBKeyInUse')

const BreBKeyInUseProvider = ({ children }: { children: ReactNode }) => (
  <Context value={{ actions: { handleGoBack: useLeaveSheet() } }}>{children}</Context>
)

/** Another bank has the key. */
export const BreBKeyInUse = () => (
  <BreBKeyInUseProvider>
    <Content />
  </BreBKeyInUseProvider>
)

function Content() {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.bre-b-key-in-use' })
  const { handleGoBack } = useBreBKeyInUseContext().actions
  return (
    <KeySheet title={t('title')} onClose={handleGoBack}>
      <SheetMessage description={t('description')} actionLabel={t('action-label')} onPress={handleGoBack} />
    </KeySheet>
  )
}
