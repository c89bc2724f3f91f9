import { type ReactNode, useEffect, useRef, useState } from 'react'
import { type FlowCallbacks, OrchestratorContext } from './OrchestratorContext'
import { unfinishedProcess } from './unfinishedProcess'

interface ProviderProps extends FlowCallbacks {
  children?: ReactNode
  /** Without it, and without a first step, the last unfinished process goes on. */
  initialProcessId?: string
  /** False for an id that somebody else has named: it is kept only when `setProcessId` says so. */
  isProven?: boolean
  initialStepKey?: string
  initialStepPayload?: object
}

/** What a running flow shares with its steps. */
export function OrchestratorProvider({
  children,
  initialProcessId = '',
  isProven = true,
  initialStepKey = '',
  initialStepPayload = {},
  onSuccess,
  onClosed,
  onAbandoned,
}: ProviderProps) {
  const [processId, setOwnProcessId] = useState(initialProcessId)
  const [applicationId, setApplicationId] = useState('')
  const [isLookingUp, setIsLookingUp] = useState(!initialProcessId && !initialStepKey)
  const hasNewer = useRef(false)

  useEffect(() => {
    let isOver = false
    if (initialProcessId) {
      setOwnProcessId(initialProcessId)
      if (isProven) quietly(unfinishedProcess.keep(initialProcessId))
    } else if (!initialStepKey) {
      unfinishedProcess
        .read()
        // What can't be read is nothing to go on with.
        .catch(() => '')
        .then((stored) => {
          if (isOver) return
          if (!hasNewer.current) setOwnProcessId(stored)
          setIsLookingUp(false)
        })
    }
    return () => {
      isOver = true
    }
  }, [initialProcessId, isProven, initialStepKey])

  function setProcessId(id: string) {
    hasNewer.current = true
    setOwnProcessId(id)
    quietly(unfinishedProcess.keep(id))
  }

  const endWith = (tell?: () => void) => () => {
    quietly(unfinishedProcess.forget(processId))
    tell?.()
  }

  return (
    <OrchestratorContext
      value={{
        processId,
        setProcessId,
        applicationId,
        setApplicationId,
        handleSuccess: endWith(onSuccess),
        handleClosed: endWith(onClosed),
        onAbandoned,
        initialStepKey,
        initialStepPayload,
        isLookingUp,
      }}
    >
      {children}
    </OrchestratorContext>
  )
}

/** The flow goes on all the same; only after a restart of the app nobody knows of it. */
const quietly = (work: Promise<unknown>) => void work.catch(() => {})
