import { createContext, type ReactNode, useState } from 'react'
import { ModalRoot, type ModalRootProps } from './ModalFrame'
import { ModalContent } from './regions'

export interface ModalOptions extends Omit<ModalRootProps, 'visible' | 'children'> {
  content?: ReactNode
}

interface ModalService {
  showModal: (options: ModalOptions) => void
  hideModal: () => void
}

export const ModalContext = createContext<ModalService>({ showModal: () => {}, hideModal: () => {} })

/** Shows one dialog at a time for the screens inside; the last one asked for wins. */
export function ModalProvider({ children }: { children?: ReactNode }) {
  const [visible, setVisible] = useState(false)
  const [{ content, onCancel, ...options }, setOptions] = useState<ModalOptions>({ content: <ModalContent /> })
  // Screens list these two as dependencies, so they stay the same for the provider's whole life.
  const [service] = useState<ModalService>(() => ({
    showModal: (options) => {
      setOptions(options)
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
      <ModalRoot {...options} visible={visible} onCancel={onCancel && cancel}>
        {content}
      </ModalRoot>
      {children}
    </ModalContext>
  )
}
