/*
 * Offers the start request as a React Query mutation with the Apollo client already filled in, so
 * callers pass only what describes the verification.
 */
import { oneAtATime, useApolloClient } from '@kuvo/data-access-graphql'
import { useMutation } from '@tanstack/react-query'
import { type EmailVerificationStart, startEmailVerification } from './startEmailVerification'

export function useStartEmailVerification() {
  const gqlClient = useApolloClient()
  return useMutation({
    mutationFn: oneAtATime((start: EmailVerificationStart) => startEmailVerification({ gqlClient, ...start })),
  })
}
