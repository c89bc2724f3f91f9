import { Modal, ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { useContext } from 'react'
import { SpinningWheelResultContent } from './SpinningWheelResultContent'

interface Result {
  /** The prize in a word: "15%". */
  discount: string
  /** As people read it; empty while it isn't known. */
  expirationDate: string
  /** The kind of benefit, for the words around it. */
  type?: string
  /** What a discount in per cent is worth at most, in pesos. */
  maxBenefitAmount?: number
  /** After the button has closed the message. */
  onPress: () => void
}

/** Shows what somebody won on the wheel. */
export function useSpinningWheelResultModal() {
  const { showModal, hideModal } = useContext(ModalContext)
  return {
    hideModal,
    showResultModal({ onPress, ...result }: Result) {
      const leave = () => {
        hideModal()
        onPress()
      }
      showModal({
        mode: 'bottom',
        onCancel: hideModal,
        content: (
          <Modal.Content>
            <SpinningWheelResultContent {...result} onPress={leave} />
          </Modal.Content>
        ),
      })
    },
  }
}
