import { useRegisterConsents, useRejectOnboarding, useUpdateMarketingPreferences } from './hooks/mutations'
import {
  useCanCreateAccount,
  useCountries,
  useGetDepositsAccountFeatures,
  useGetMarketingPreferences,
  useGetPersonalDataTreatmentContent,
  useListOccupation,
} from './hooks/queries'
import { useTermsAndConditionsForm } from './hooks/useTermsAndConditionsForm'
import { useUserInfo } from './hooks/useUserInfo'
import { useCreateDepositAccountProcess } from './process/useCreateDepositAccountProcess'
import { useGetStatusProcess } from './process/useGetStatusProcess'
import { useNavigateToCurrentProcess } from './process/useNavigateToCurrentProcess'
import { useUpdateDepositProcessStatus } from './process/useUpdateDepositProcessStatus'

/** Each is read when somebody first asks for it: a home needs the way in, and nothing else. */
export const FinancialProductAcquisitionHooks = {
  get useCreateDepositAccountProcess() {
    return useCreateDepositAccountProcess
  },
  get useUpdateMarketingPreferences() {
    return useUpdateMarketingPreferences
  },
  get useGetMarketingPreferences() {
    return useGetMarketingPreferences
  },
  get useNavigateToCurrentProcess() {
    return useNavigateToCurrentProcess
  },
  get useGetStatusProcess() {
    return useGetStatusProcess
  },
  get useCountries() {
    return useCountries
  },
  get useRejectOnboarding() {
    return useRejectOnboarding
  },
  get useUserInfo() {
    return useUserInfo
  },
  get useListOccupation() {
    return useListOccupation
  },
  get useRegisterConsents() {
    return useRegisterConsents
  },
  get useTermsAndConditionsForm() {
    return useTermsAndConditionsForm
  },
  get useUpdateDepositProcessStatus() {
    return useUpdateDepositProcessStatus
  },
  get useCanCreateAccount() {
    return useCanCreateAccount
  },
  get useGetPersonalDataTreatmentContent() {
    return useGetPersonalDataTreatmentContent
  },
  get useGetDepositsAccountFeatures() {
    return useGetDepositsAccountFeatures
  },
}
