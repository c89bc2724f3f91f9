import { LegalConsentType } from '@kuvo/shared-bff-util-documents'
import { openURLExternally } from '@kuvo/utils'
import { useDepositsAccountNavigationContext } from '../process/ProductInformationStepperProvider'
import { useRegisterConsents } from './mutations'
import { useGetDepositsAccountFeatures } from './queries'

/** The account's rules and documents, and their acceptance. */
export function useTermsAndConditionsForm() {
  const { goToNextAction, isLoading, events } = useDepositsAccountNavigationContext()
  const features = useGetDepositsAccountFeatures()
  const consents = useRegisterConsents()
  const { accountRules = [], urls } = features.data ?? {}
  const open = (documentName: string, address?: string | null) => () => {
    events.SELECT_ACCOUNT_RULES({ documentName })
    if (address) void openURLExternally(address)
  }
  return {
    accountRules,
    redirectTYC: open('termsAndConditions', urls?.termsAndConditionsUrl),
    redirectVTUP: open('unifiedTotalValue', urls?.unifiedTotalValueUrl),
    screenSubmit: {
      isLoading: isLoading || consents.isPending,
      onPress: () =>
        consents.mutate([LegalConsentType.CfTermsAndConditions], {
          onSuccess: () =>
            goToNextAction({ termsAndConditionsAcceptance: { financialCompany: true, depositAccount: true } }),
        }),
    },
    features,
    /** Nobody accepts what they couldn't read. */
    canBeRead: accountRules.length > 0 && Boolean(urls?.termsAndConditionsUrl && urls.unifiedTotalValueUrl),
    hasConsentFailed: consents.isError,
  }
}
