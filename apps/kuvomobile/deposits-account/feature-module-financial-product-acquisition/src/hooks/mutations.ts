import { useApolloClient } from '@kuvo/data-access-graphql'
import {
  type LegalConsentType,
  LegalEntity,
  type RejectOnboardingInput,
  type UpdateMarketingPreferencesInput,
} from '@kuvo/shared-bff-util-documents'
import { IdentityVerificationOriginCF } from '@kuvo/shared-state'
import { useMutation } from '@tanstack/react-query'
import { Adapters } from '../data-access/Adapters'

export function useRegisterConsents() {
  const gqlClient = useApolloClient()
  return useMutation({
    mutationFn: (types: LegalConsentType[]) =>
      Adapters.addLegalConsents(
        gqlClient,
        types.map((type) => ({
          type,
          legalEntity: LegalEntity.Cf,
          source: IdentityVerificationOriginCF.DEPOSITS_ACCOUNT_ONBOARDING,
        })),
      ),
  })
}

export function useUpdateMarketingPreferences() {
  const gqlClient = useApolloClient()
  return useMutation({
    mutationFn: (input: UpdateMarketingPreferencesInput) =>
      Adapters.updateMarketingPreferencesAdapter(gqlClient, input),
  })
}

export function useRejectOnboarding() {
  const gqlClient = useApolloClient()
  return useMutation({
    mutationFn: (input: RejectOnboardingInput) => Adapters.rejectOnboardingAdapter(gqlClient, input),
  })
}
