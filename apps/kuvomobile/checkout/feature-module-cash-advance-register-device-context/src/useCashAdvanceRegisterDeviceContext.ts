import { useApolloClient } from '@kuvo/data-access-graphql'
import type { RegisterCashAdvanceDeviceContextInput } from '@kuvo/shared-bff-util-documents'
import { useStepMutation } from '@kuvo/shared-feature-orchestrator-flow'
import { cashAdvanceCacheKeys } from '@kuvo/shared-query-cache-keys'
import { cashAdvanceRegisterDeviceContextAdapter } from './cashAdvanceRegisterDeviceContextAdapter'

export function useCashAdvanceRegisterDeviceContext() {
  const gqlClient = useApolloClient()
  const registerDeviceContextMutation = useStepMutation({
    mutationKey: cashAdvanceCacheKeys.registerDeviceContext.mutation(),
    send: (input: RegisterCashAdvanceDeviceContextInput) =>
      cashAdvanceRegisterDeviceContextAdapter({ gqlClient, input }),
  })
  const { mutate, isPending, error, data } = registerDeviceContextMutation
  return { registerDeviceContextMutation, register: mutate, isLoading: isPending, error, data }
}
