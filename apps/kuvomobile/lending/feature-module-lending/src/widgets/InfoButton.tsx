import { Icon, type IconColor, ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { TouchArea } from '@kuvo/ui-primitives'
import { type ReactNode, useContext, useEffect, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { Pressable } from 'react-native'

interface InfoButtonProps {
  color?: IconColor
  /** For each time that the explanation opens. */
  onOpen?: () => void
  /** What the shared dialog shows; it calls what it is given to close itself. */
  content: (onCloseModal: () => void) => ReactNode
}

/** The "i" beside a number, which explains it in the shared dialog. While that is open, a press does nothing. */
export function InfoButton({ color = 'ColorIconPrimaryDefault', onOpen, content }: InfoButtonProps) {
  const { t } = useTranslation('feature-module-lending')
  const { showModal, hideModal } = useContext(ModalContext)
  const isOpen = useRef(false)

  const open = () => {
    if (isOpen.current) return
    isOpen.current = true
    onOpen?.()
    const onGone = () => {
      isOpen.current = false
    }
    showModal({ content: <Leaving onGone={onGone}>{content(hideModal)}</Leaving>, onCancel: hideModal })
  }
  return (
    <Pressable role="button" aria-label={t('info-button')} onPress={open}>
      <TouchArea />
      <Icon name="info" size="sm" color={color} />
    </Pressable>
  )
}

/** However the dialog ends, also when another one takes its place. */
function Leaving({ onGone, children }: { onGone: () => void; children: ReactNode }) {
  const leave = useRef(onGone)
  useEffect(() => () => leave.current(), [])
  return children
}
