import { isOutcomeUnknown } from '@kuvo/data-access-graphql'
import { useMutation } from '@tanstack/react-query'
import { useOrchestratorSheet } from './OrchestratorSheetContext'

interface StepMutation<Input, Answer> {
  mutationKey: readonly unknown[]
  send: (input: Input) => Promise<Answer>
}

/**
 * Sends what somebody has chosen at a step. These operations carry no idempotency key, so a lost answer is no failure
 * yet: if the process has gone on meanwhile, the choice has arrived. After a success the next step is asked for.
 */
export function useStepMutation<Input, Answer>({ mutationKey, send }: StepMutation<Input, Answer>) {
  const { lookAgain, latestMessageId } = useOrchestratorSheet()
  const mutation = useMutation({
    mutationKey,
    onMutate: () => ({ latestMessageId }),
    async mutationFn(input: Input) {
      try {
        return await send(input)
      } catch (error) {
        const hasArrived = isOutcomeUnknown(error) && (await lookAgain().catch(() => false))
        if (!hasArrived) throw error
        return undefined
      }
    },
    onSuccess: () => void lookAgain().catch(() => {}),
  })
  const { isPending, isSuccess, context } = mutation
  const hasServerSpoken = latestMessageId !== context?.latestMessageId
  return {
    ...mutation,
    /** Until the server has said what comes next. */
    isUnderWay: isPending || (isSuccess && !hasServerSpoken),
    /** The server took the choice, and asks for one again. */
    isAskedAgain: isSuccess && hasServerSpoken,
  }
}
