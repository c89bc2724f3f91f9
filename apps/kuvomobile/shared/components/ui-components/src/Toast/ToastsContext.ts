import { createContext, type ReactNode } from 'react'
import { DEFAULT_TOASTS_BOTTOM_OFFSET } from '../constants'
import type { ToastVariant } from './ToastVariant'

export interface ToastEntry {
  /** Give one to remove the toast by. */
  id?: string | null
  message: ReactNode
  variant?: ToastVariant
  /** In milliseconds. */
  duration?: number
  isVisible?: boolean
  /** The toast has left: what it offered to undo can be done for good. */
  onExitComplete?: () => void
}

export interface QueuedToast extends ToastEntry {
  id: string
  /** Tells apart two toasts that were given the same id. */
  key: number
}

export interface Toasts {
  toasts: QueuedToast[]
  showToast: (toast: ToastEntry) => void
  removeToast: (id: string) => void
  bottomOffset: number
  /** Where the toasts stand: `bottomOffset`, or above the keyboard. */
  keyboardBottomOffset: number
  setBottomOffset: (offset: number) => void
  resetBottomOffset: () => void
  suppressToasts: () => void
  restoreToasts: () => void
}

const nothing = () => null

/** The queue of the nearest `ToastProvider`; toasts shown without one are lost. */
export const ToastsContext = createContext<Toasts>({
  toasts: [],
  showToast: nothing,
  removeToast: nothing,
  bottomOffset: DEFAULT_TOASTS_BOTTOM_OFFSET,
  keyboardBottomOffset: 0,
  setBottomOffset: nothing,
  resetBottomOffset: nothing,
  suppressToasts: nothing,
  restoreToasts: nothing,
})
