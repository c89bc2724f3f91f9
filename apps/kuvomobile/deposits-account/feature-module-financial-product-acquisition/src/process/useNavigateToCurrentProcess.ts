import { DepositAccountProcessStatus } from '@kuvo/shared-bff-util-documents'
import {
  FeatureModuleAcquisitionRoutes,
  FeatureModuleDepositsAccountRoutes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { useQueryClient } from '@tanstack/react-query'
import { readProcessReference } from './processReference'

const { DEPOSIT_ACCOUNT_LOADING, DEPOSIT_ACCOUNT_ONBOARDING_SPLASH } = FeatureModuleAcquisitionRoutes

/** Begins to open an account, or goes on where its person left off. */
export function useNavigateToCurrentProcess() {
  const queryClient = useQueryClient()
  const navigation = useKuvoNavigation()
  return {
    async currentProcessNavigation() {
      const process = readProcessReference(queryClient)
      // As long as nobody knows whether there is one, the waiting screen finds out.
      const isNew = process === null || process?.id === '' || process?.status === DepositAccountProcessStatus.Rejected
      navigation.navigate(FeatureModuleDepositsAccountRoutes.FINANCIAL_PRODUCT_ACQUISITION, {
        screen: isNew ? DEPOSIT_ACCOUNT_ONBOARDING_SPLASH : DEPOSIT_ACCOUNT_LOADING,
      })
    },
  }
}
