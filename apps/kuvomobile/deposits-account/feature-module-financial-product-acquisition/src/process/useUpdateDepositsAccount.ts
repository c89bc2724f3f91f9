import { useApolloClient } from '@kuvo/data-access-graphql'
import type { GetDepositAccountProcessQuery } from '@kuvo/shared-bff-util-documents'
import { useMutation } from '@tanstack/react-query'
import { useRef } from 'react'
import { Adapters } from '../data-access/Adapters'

export type StepBody = Record<string, object>

/** Nothing was sent: an earlier answer to this step may have arrived, and can't be taken back by now. */
export class EarlierAnswerError extends Error {
  override name = 'EarlierAnswerError'
}

/** Sends the answers of the step at which the process stands. */
export function useUpdateDepositsAccount(answer?: GetDepositAccountProcessQuery) {
  const gqlClient = useApolloClient()
  const { id, currentScreen } = answer?.getDepositAccountProcess ?? {}
  /** What was sent last, as long as nobody knows whether it arrived. */
  const unclear = useRef<{ step: string; answers: string }>(undefined)
  return useMutation({
    async mutationFn(body: StepBody) {
      const stepName = currentScreen?.current
      const step = `${id}/${stepName}`
      const answers = JSON.stringify(body)
      if (id && stepName && unclear.current?.step === step && unclear.current.answers !== answers) {
        // The server leads back to a step whose answers it lets go of.
        const process = await Adapters.getDepositAccountProcess(gqlClient, { id, stepName }).catch(() => undefined)
        if (process?.getDepositAccountProcess.currentScreen.current !== stepName) throw new EarlierAnswerError()
      }
      unclear.current = { step, answers }
      const update = await Adapters.updateDepositsAccountAdapter(gqlClient, { id, stepName, body })
      unclear.current = undefined
      return update
    },
  })
}
