import { FeatureModuleBillPaymentsRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { createContext, type ReactNode, use, useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { useGetTopUps } from '../../data/queries'
import type { Operator } from '../../data/topUps'

const OperatorSelectionContext = createContext<ReturnType<typeof useOperatorSelection> | null>(null)

export function useOperatorSelectionContext() {
  const context = use(OperatorSelectionContext)
  if (!context) throw new Error('useOperatorSelectionContext must be used within OperatorSelectionProvider')
  return context
}

export function OperatorSelectionProvider({ children }: { children: ReactNode }) {
  return <OperatorSelectionContext value={useOperatorSelection()}>{children}</OperatorSelectionContext>
}

function useOperatorSelection() {
  const { t } = useTranslation('feature-module-bill-payments', { keyPrefix: 'screens.operator-selection' })
  const navigation = useKuvoNavigation()
  const { data: operators = [], isLoading, isLoadingError: isError, refetch } = useGetTopUps()
  const count = operators.length
  useEffect(() => {
    console.log('[OperatorSelection] Mounted — operators:', count, 'isLoading:', isLoading)
  }, [count, isLoading])

  return {
    data: { operators, isLoading, isError },
    text: { navTitle: t('nav-title'), title: t('title') },
    actions: {
      handleRetry: refetch,
      handleSelectOperator({ companyCode, companyName, companyLogo, identifierName, minLength, maxLength }: Operator) {
        console.log('[OperatorSelection] Selected operator:', companyCode, companyName)
        const params = { companyCode, companyName, companyLogo, identifierName, minLength, maxLength }
        navigation.navigate(Routes.PHONE_NUMBER_INPUT, params)
      },
      handleClose: () => navigation.navigate(Routes.TELEPHONY_HUB),
      handleGoBack: () => navigation.goBack(),
    },
  }
}
