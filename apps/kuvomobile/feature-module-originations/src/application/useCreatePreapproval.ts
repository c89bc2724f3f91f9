import { useApolloClient } from '@kuvo/data-access-graphql'
import { originationsCacheKeys } from '@kuvo/shared-query-cache-keys'
import type { SharedState } from '@kuvo/shared-state'
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { use, useRef } from 'react'
import { useStore } from 'react-redux'
import { CreateApplicationMutation } from '../data/adapters'
import { leftApplication } from './leftApplication'
import { OriginationContext } from './OriginationContext'

/** Begins an application or takes up the one under way, and puts away one that has ended. */
export function useCreatePreapproval() {
  const { setApplicationId, setKuvoToken, setIsPollingActive, setIsLoading, reset } = use(OriginationContext)
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  const store = useStore<SharedState>()
  // Two quick presses wait for the same answer.
  const running = useRef<ReturnType<typeof CreateApplicationMutation>>(undefined)

  const createPreapprovalMutation = useMutation({
    mutationKey: originationsCacheKeys.preapproval.all(),
    mutationFn: () => {
      running.current ??= CreateApplicationMutation({ gqlClient }).finally(() => {
        running.current = undefined
      })
      return running.current
    },
    onMutate() {
      setIsLoading(true)
      return store.getState().auth.id
    },
    onSuccess({ createApplication: { applicationId, kuvoToken } }, _, applicant) {
      // By now it may be somebody else's phone: they have left none.
      if (applicant === store.getState().auth.id) void leftApplication.keep()
      // Where they stood on an earlier visit says nothing about this one: the next answer leads there.
      void queryClient.resetQueries({ queryKey: originationsCacheKeys.application.details(applicationId) })
      setApplicationId(applicationId)
      setKuvoToken(kuvoToken)
      setIsPollingActive(true)
    },
    onSettled: () => setIsLoading(false),
  })

  const clearPreapprovalMutation = useMutation({
    onMutate: reset,
    mutationFn: leftApplication.forget,
  })

  return { createPreapprovalMutation, clearPreapprovalMutation }
}
