import { createContext, type ReactNode, useState } from 'react'
import { ModalRoot, type ModalRootProps } from './ModalFrame'

export interface ModalOptions extends Omit<ModalRootProps, 'visible' | 'children'> {
  content?: ReactNode
}

interface ModalService {
  showModal: (options: ModalOptions) => void
  hideModal: () => void
}

export const ModalContext = createContext<ModalService>({ showModal: () => {}, hideModal: () => {} })

/** Shows one dialog at a time for the screens inside; the last one asked for wins. Until the first, there is none. */
export function ModalProvider({ children }: { children?: ReactNode }) {
  const [visible, setVisible] = useState(false)
  const [dialog, setDialog] = useState<ModalOptions>()
  const { content, onCancel, ...options } = dialog ?? {}
  // Screens list these two as dependencies, so they stay the same for the provider's whole life.
  const [service] = useState<ModalService>(() => ({
    showModal: (options) => {
      setDialog(options)
      setVisible(true)
    },
    hideModal: () => setVisible(false),
  }))

  const cancel = () => {
    setVisible(false)
    onCancel?.()
  }

  return (
    <ModalContext value={service}>
      {dialog && (
        <ModalRoot {...options} visible={visible} onCancel={onCancel && cancel}>
          {content}
        </ModalRoot>
      )}
      {children}
    </ModalContext>
  )
}
