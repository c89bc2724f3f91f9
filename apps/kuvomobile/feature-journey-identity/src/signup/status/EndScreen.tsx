import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import type { ReactNode } from 'react'
import { ErrorScreen } from '../../login/errors/ErrorScreen'

interface EndScreenProps {
  title: string
  description: string
  /** The buttons: the only way on. */
  children: ReactNode
}

/** The sign-up has come to its end without an account. */
export function EndScreen(props: EndScreenProps) {
  useBackHandlerRemover()
  return <ErrorScreen {...props} />
}
