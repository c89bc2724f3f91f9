import { useApolloClient } from '@kuvo/data-access-graphql'
import { OriginationContext } from '@kuvo/feature-module-originations'
import { useMutation } from '@tanstack/react-query'
import { use } from 'react'
import { type Application, isTurnedDown } from './adapters'

/** Sends what a stage has asked for. Where it leads, the next answer about the application tells. */
export function useStageMutation<Input = void>(
  key: string,
  send: (input: Input, application: Application) => Promise<void>,
) {
  const { applicationId, kuvoToken, setIsPollingActive, lookAgain } = use(OriginationContext)
  const gqlClient = useApolloClient()
  return useMutation({
    mutationKey: [key],
    mutationFn: (input: Input) => send(input, { gqlClient, applicationId, originationsToken: kuvoToken }),
    onSuccess: () => setIsPollingActive(true),
    onError(error) {
      // What lost its answer may have arrived: then the application is further on, and takes the same no more.
      if (!isTurnedDown(error)) lookAgain()
    },
  })
}
