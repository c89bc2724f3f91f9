import { type Dispatch, type SetStateAction, useState } from 'react'
import { DEFAULT_TOASTS_BOTTOM_OFFSET } from '../constants'
import type { QueuedToast, ToastEntry, Toasts } from './ToastsContext'
import { useBottomInset } from './useBottomInset'
import { useKeyboardHeight } from './useKeyboardHeight'

/** Longer than a toast takes to leave. */
const deletionDelay = 450
const gapAboveKeyboard = 16

let lastKey = 0

/** A new queue, for a provider. Who wants to show a toast reads `ToastsContext`. */
export function useToastsContext(): Toasts {
  const [toasts, setToasts] = useState<QueuedToast[]>([])
  // Screens list these operations as dependencies, so they stay the same for the queue's whole life.
  const [operations] = useState(() => createOperations(setToasts))
  const [bottomOffset, setBottomOffset] = useState(DEFAULT_TOASTS_BOTTOM_OFFSET)
  const [resetBottomOffset] = useState(() => () => setBottomOffset(DEFAULT_TOASTS_BOTTOM_OFFSET))
  const { keyboardHeight, isKeyboardVisible } = useKeyboardHeight()
  const aboveKeyboard = useBottomInset() + keyboardHeight + gapAboveKeyboard

  return {
    toasts,
    ...operations,
    bottomOffset,
    keyboardBottomOffset: isKeyboardVisible ? Math.max(bottomOffset, aboveKeyboard) : bottomOffset,
    setBottomOffset,
    resetBottomOffset,
  }
}

function createOperations(setToasts: Dispatch<SetStateAction<QueuedToast[]>>) {
  let isSuppressed = false
  return {
    showToast(toast: ToastEntry) {
      if (isSuppressed) return
      const key = ++lastKey
      const queued = { ...toast, key, id: toast.id ?? String(key) }
      setToasts((queue) => [...queue, queued])
    },
    removeToast(id: string) {
      setToasts((queue) => queue.map((toast) => (toast.id === id ? { ...toast, isVisible: false } : toast)))
      setTimeout(() => setToasts((queue) => queue.filter((toast) => toast.id !== id)), deletionDelay)
    },
    suppressToasts() {
      isSuppressed = true
      setToasts([])
    },
    restoreToasts() {
      isSuppressed = false
    },
  }
}
