import type { ReactNode } from 'react'
import { ToastManager } from './ToastManager'
import { ToastsContext } from './ToastsContext'
import { useToastsContext } from './useToastsContext'

/** Shows the toasts of the screens inside over their content. */
export function ToastProvider({ children }: { children?: ReactNode }) {
  return (
    <ToastsContext value={useToastsContext()}>
      {children}
      <ToastManager />
    </ToastsContext>
  )
}
