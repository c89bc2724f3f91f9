import type { PhotoType } from '@kuvo/shared-bff-util-documents'
import { ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { use, useEffect, useEffectEvent, useState } from 'react'
import { IdvPhotoInstructionsModal } from '../components'

/** Every photo begins with its instructions; they can be opened again at any time. */
export function usePhotoInstructions(photoType: PhotoType) {
  const { showModal, hideModal } = use(ModalContext)
  const [areRead, setAreRead] = useState(false)

  const open = () =>
    showModal({
      mode: 'bottom',
      onCancel: () => setAreRead(true),
      content: (
        <IdvPhotoInstructionsModal
          photoType={photoType}
          onCloseModal={() => {
            hideModal()
            setAreRead(true)
          }}
        />
      ),
    })

  const openFirst = useEffectEvent(open)
  useEffect(() => openFirst(), [])

  return { areRead, open }
}
