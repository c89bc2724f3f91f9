import { FeatureModuleCashFlowCashInRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { Hooks } from '../../data/Hooks'
import { useCashInContext } from '../../flow/CashInContext'

export function useCashInPseForm() {
  const { form } = useCashInContext()
  const { isPending, isLoadingError, data, refetch } = Hooks.useGetPseBanks()
  const navigation = useKuvoNavigation()
  return {
    form,
    banks: data,
    isLoading: isPending,
    isFailed: isLoadingError,
    handleSubmit: () => navigation.navigate(Routes.CASH_IN_CONFIRMATION),
    askAgain: () => void refetch(),
  }
}
