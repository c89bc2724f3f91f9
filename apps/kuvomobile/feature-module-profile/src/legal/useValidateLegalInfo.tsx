/*
 * The state starts as accepted. `handleAcceptance(false)` changes that, and the effect then shows
 * the modal, whose button calls `handleAcceptance(true)` to hide it and set the state back.
 */
import { ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { use, useEffect, useState } from 'react'
import { addressOf, type LegalPage, type ProfileT } from './addressOf'
import { ModalTermsContent } from './ModalTermsContent'

/** A legal document's address, and whether the person agrees with it. Who doesn't is asked once more. */
export function useValidateLegalInfo(page: LegalPage, t: ProfileT) {
  const { showModal, hideModal } = use(ModalContext)
  const [uri] = useState(() => addressOf(page, t))
  const [isAccepted, setAccepted] = useState(true)

  const handleAcceptance = (isAgreed: boolean) => () => {
    if (isAgreed) hideModal()
    setAccepted(isAgreed)
  }

  // Made once and kept: the effect depends on it, and a new object on each render would call
  // `showModal` again and again while the answer is no.
  const [question] = useState(() => ({
    content: <ModalTermsContent page={page} handleAcceptance={handleAcceptance} t={t} />,
    animationType: 'slide' as const,
    onCancel: handleAcceptance(true),
  }))

  useEffect(() => {
    if (!isAccepted) showModal(question)
  }, [isAccepted, question, showModal])

  return { uri, isAccepted, handleAcceptance }
}
