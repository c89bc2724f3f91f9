import { CashFlowLayout } from '@kuvo/deposits-ui-components'
import { FeatureModuleCashFlowCashInRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'

/** Back by one step, or out of the flow after a question. Money from another bank has its name above each step. */
function StepHeader({ title }: { title?: ReactNode }) {
  const { t } = useTranslation('feature-module-cash-in', { keyPrefix: 'cash-in.screens.method.methods' })
  const navigation = useKuvoNavigation()
  return (
    <CashFlowLayout.Header
      title={title ?? t('pse.title')}
      onBack={() => navigation.goBack()}
      onClose={() => navigation.navigate(Routes.CASH_IN_CLOSE_FLOW)}
    />
  )
}

export const Layout = { ...CashFlowLayout, StepHeader }
