import { useApolloClient } from '@kuvo/data-access-graphql'
import type { GetDepositAccountProcessQuery } from '@kuvo/shared-bff-util-documents'
import { useMutation } from '@tanstack/react-query'
import { Adapters } from '../data-access/Adapters'

export type StepBody = Record<string, object>

/** Sends the answers of the step at which the process stands. */
export function useUpdateDepositsAccount(answer?: GetDepositAccountProcessQuery) {
  const gqlClient = useApolloClient()
  const { id, currentScreen } = answer?.getDepositAccountProcess ?? {}
  return useMutation({
    mutationFn: (body: StepBody) =>
      Adapters.updateDepositsAccountAdapter(gqlClient, { id, stepName: currentScreen?.current, body }),
  })
}
