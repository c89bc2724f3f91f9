import { useApolloClient } from '@kuvo/data-access-graphql'
import type { RegisterDeviceContextInput } from '@kuvo/shared-bff-util-documents'
import { useStepMutation } from '@kuvo/shared-feature-orchestrator-flow'
import { registerDeviceContextAdapter } from './registerDeviceContextAdapter'

export const FEATURE_MODULE_CHECKOUT_REGISTER_DEVICE_CONTEXT_MUTATION_KEY =
  'FEATURE_MODULE_CHECKOUT_REGISTER_DEVICE_CONTEXT'

export function useRegisterDeviceContext() {
  const gqlClient = useApolloClient()
  const registerDeviceContextMutation = useStepMutation({
    mutationKey: [FEATURE_MODULE_CHECKOUT_REGISTER_DEVICE_CONTEXT_MUTATION_KEY],
    send: (input: RegisterDeviceContextInput) => registerDeviceContextAdapter({ gqlClient, input }),
  })
  const { mutate, isPending, error, data } = registerDeviceContextMutation
  return { registerDeviceContextMutation, register: mutate, isLoading: isPending, error, data }
}
