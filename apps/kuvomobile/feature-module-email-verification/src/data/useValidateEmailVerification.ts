/*
 * Offers the code check as a React Query mutation; the client comes from context, the id, code and
 * legal entity from the caller.
 */
import { useApolloClient } from '@kuvo/data-access-graphql'
import { useMutation } from '@tanstack/react-query'
import { type EmailVerificationCode, validateEmailVerification } from './validateEmailVerification'

export function useValidateEmailVerification() {
  const gqlClient = useApolloClient()
  return useMutation({
    mutationFn: (code: EmailVerificationCode) => validateEmailVerification({ gqlClient, ...code }),
  })
}
