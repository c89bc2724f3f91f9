import { useApolloClient } from '@kuvo/data-access-graphql'
import {
  fetchServerMessages,
  latestServerMessage,
  OrchestratorStepName,
  parseStepData,
  unfinishedProcess,
} from '@kuvo/shared-feature-orchestrator-flow'
import { cashAdvanceCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQuery } from '@tanstack/react-query'

/** The cash advance that somebody has begun on this phone, as long as the phone remembers it. */
export function useUnfinishedAdvance() {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: cashAdvanceCacheKeys.unfinished.all(),
    async queryFn() {
      const processId = await unfinishedProcess.read()
      const messages = processId ? await fetchServerMessages(gqlClient, processId) : []
      const stepNames = messages.map(({ payload }) => parseStepData(payload).stepName)
      // The phone remembers a single process, which may be a purchase by now.
      if (!stepNames.some((name) => name?.startsWith('CASH_ADVANCE'))) return null
      const { stepName } = parseStepData(latestServerMessage(messages)?.payload)
      return { processId, isWaitingForPerson: stepName !== OrchestratorStepName.CASH_ADVANCE_LOAN_ACCEPTANCE }
    },
    gcTime: 0,
    staleTime: 0,
  })
}
