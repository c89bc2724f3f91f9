import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { getErrorMessage } from '@kuvo/utils'
import type { UseQueryResult } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useRef } from 'react'
import { ACCOUNT_CREATION_ERRORS } from '../../analytics'
import { useAccountCreationContext } from './AccountCreationContext'
import { useSignUpErrorBoundary } from './SignUpErrorBoundary'

/** In a row, before the person hears of it. */
const MAX_MISSED_POLLS = 3

/** Tells the person when the server can’t be reached. Whoever doesn’t want to wait is back at their step, if there is one. */
export function useMissedPolls(
  { error, errorUpdatedAt, dataUpdatedAt }: UseQueryResult,
  { hasNoWayBack }: { hasNoWayBack: () => boolean },
) {
  const { setIsPollingActive, setIsLoading, setCodeCheck } = useAccountCreationContext()
  const { beginStep } = useSignUpErrorBoundary()
  const missed = useRef(0)

  const count = useEffectEvent(async () => {
    AppSessionMonitor.track(`${ACCOUNT_CREATION_ERRORS.GET_ACCOUNT_CREATION_SCREEN} ${getErrorMessage(error)}`)
    missed.current += 1
    if (missed.current !== MAX_MISSED_POLLS) return
    const step = beginStep()
    const isPatient = await step.raise(error)
    missed.current = 0
    if (isPatient || hasNoWayBack() || !step.isCurrent()) return
    setIsPollingActive(false)
    setIsLoading(false)
    setCodeCheck('none')
  })
  useEffect(() => {
    if (errorUpdatedAt) void count()
  }, [errorUpdatedAt])

  useEffect(() => {
    if (dataUpdatedAt) missed.current = 0
  }, [dataUpdatedAt])
}
