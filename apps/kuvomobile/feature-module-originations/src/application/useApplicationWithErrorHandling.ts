import { getGraphQLErrors, isGraphQLException } from '@kuvo/data-access-graphql'
import { useEffect, useEffectEvent } from 'react'
import { type Polling, useApplicationDetails } from './useApplicationDetails'

/** The server can't tell yet, but will. */
const PASSED_OVER = '000-022'

/** Tells of each refusal. A lost connection is none: the next question may find it again. */
export function useApplicationWithErrorHandling(polling: Polling, onError: () => void) {
  const application = useApplicationDetails(polling)
  const { error, errorUpdatedAt } = application
  const tell = useEffectEvent(() => {
    if (!isGraphQLException(error)) return
    if (!getGraphQLErrors(error.result).some(({ extensions }) => extensions?.code === PASSED_OVER)) onError()
  })
  useEffect(() => tell(), [errorUpdatedAt])
  return application
}
