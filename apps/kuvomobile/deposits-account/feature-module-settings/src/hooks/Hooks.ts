import {
  useAccountLimits,
  useGetGeneratedDepositsDocuments,
  useGetIncomes,
  useGetOutcomes,
  useGetRecurringBusinesses,
  useLimitModificationStatus,
} from './reads'
import { useOptionsBuilder } from './useOptionsBuilder'
import {
  useRemoveRecurringBusiness,
  useSendDepositsDocumentByEmail,
  useSendOnDemandDepositsDocumentByEmail,
  useUpdateAccountGmfExemption,
  useUpdateAccountLimits,
  useUpdateAccountStatus,
  useUpdateIncomes,
  useUpdateOutcomes,
} from './writes'

export const Hooks = {
  useUpdateAccountGmfExemption,
  useUpdateAccountStatus,
  useGetGeneratedDepositsDocuments,
  useSendDepositsDocumentByEmail,
  useSendOnDemandDepositsDocumentByEmail,
  useGetIncomes,
  useGetOutcomes,
  useUpdateIncomes,
  useUpdateOutcomes,
  useAccountLimits,
  useLimitModificationStatus,
  useUpdateAccountLimits,
  useGetRecurringBusinesses,
  useRemoveRecurringBusiness,
  useOptionsBuilder,
}
