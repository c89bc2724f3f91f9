import { createContext, type ReactNode, use, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { StepFailure } from './StepFailure'

type ErrorBoundary = {
  /** Shows that a step failed; resolves when the person has chosen: true to try it again. */
  raise: (error: unknown) => Promise<boolean>
  /** The sign-up went on by itself. */
  dismiss: () => void
}

const ErrorBoundaryContext = createContext<ErrorBoundary>({ raise: async () => false, dismiss: () => {} })

export const useSignUpErrorBoundary = () => use(ErrorBoundaryContext)

type Failure = { error: unknown; choice: Promise<boolean>; choose: (isRetry: boolean) => void }

/** Lays what went wrong over the screens of the sign-up: they stay, with all that was typed. */
export function SignUpErrorBoundary({ children }: { children: ReactNode }) {
  const current = useRef<Failure>(null)
  const [failure, setFailure] = useState<Failure | null>(null)

  function show(next: Failure | null) {
    current.current = next
    setFailure(next)
  }

  function raise(error: unknown) {
    if (current.current) return current.current.choice
    const { promise: choice, resolve } = Promise.withResolvers<boolean>()
    const choose = (isRetry: boolean) => {
      show(null)
      resolve(isRetry)
    }
    show({ error, choice, choose })
    return choice
  }

  return (
    <ErrorBoundaryContext value={{ raise, dismiss: () => current.current?.choose(false) }}>
      <View
        style={styles.screens}
        aria-hidden={failure !== null}
        importantForAccessibility={failure ? 'no-hide-descendants' : 'auto'}
      >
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
