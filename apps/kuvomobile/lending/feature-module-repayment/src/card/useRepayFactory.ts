import { useAppSelector } from '@kuvo/shared-feature-lending'
import { RepayUsesCases } from './RepayUsesCases'
import { repayCaseOf } from './repayCaseOf'

export function useRepayFactory(extended: boolean) {
  const financialStatus = useAppSelector(({ lending }) => lending.financialStatus)
  return {
    build() {
      const useCase = repayCaseOf(financialStatus, extended)
      return useCase && RepayUsesCases[useCase]
    },
  }
}

export const RepayHooks = { useRepayFactory }
