import { outOfReach } from '@kuvo/ui-primitives'
import { createContext, type ReactNode, use, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { StepFailure } from './StepFailure'

type Step = {
  /** False once the sign-up has gone on without it: what fails later concerns nobody any more. */
  isCurrent: () => boolean
  /** Shows what failed; resolves when the person has chosen: true to try again. */
  raise: (error: unknown) => Promise<boolean>
}

type ErrorBoundary = {
  beginStep: () => Step
  /** The sign-up has gone on. */
  leaveSteps: () => void
}

const ErrorBoundaryContext = createContext<ErrorBoundary>({
  beginStep: () => ({ isCurrent: () => true, raise: async () => false }),
  leaveSteps: () => {},
})

export const useSignUpErrorBoundary = () => use(ErrorBoundaryContext)

type Failure = { error: unknown; choice: Promise<boolean>; choose: (isRetry: boolean) => void }

/** Lays what went wrong over the screens of the sign-up: they stay, with all that was typed. */
export function SignUpErrorBoundary({ children }: { children: ReactNode }) {
  const stage = useRef(0)
  const shown = useRef<Failure>(null)
  const [failure, setFailure] = useState<Failure | null>(null)

  function show(next: Failure | null) {
    shown.current = next
    setFailure(next)
  }

  function raise(error: unknown) {
    // Two steps that fail together have one cause.
    if (shown.current) return shown.current.choice
    let choose: Failure['choose'] = () => {}
    const choice = new Promise<boolean>((resolve) => {
      choose = (isRetry) => {
        show(null)
        resolve(isRetry)
      }
    })
    show({ error, choice, choose })
    return choice
  }

  function beginStep(): Step {
    const begunAt = stage.current
    return { isCurrent: () => begunAt === stage.current, raise }
  }

  function leaveSteps() {
    stage.current += 1
    shown.current?.choose(false)
  }

  return (
    <ErrorBoundaryContext value={{ beginStep, leaveSteps }}>
      <View style={styles.screens} {...outOfReach(failure !== null)}>
        {children}
      </View>
      {failure && (
        <StepFailure
          error={failure.error}
          onRetry={() => failure.choose(true)}
          onGoBack={() => failure.choose(false)}
        />
      )}
    </ErrorBoundaryContext>
  )
}

const styles = StyleSheet.create({ screens: { flex: 1 } })
