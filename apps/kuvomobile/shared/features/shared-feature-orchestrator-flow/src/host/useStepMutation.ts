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
  const { lookAgain } = useOrchestratorSheet()
  return useMutation({
    mutationKey,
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
}
