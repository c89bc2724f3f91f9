import type PlatformSheet from '@gorhom/bottom-sheet'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { useRef } from 'react'
import { useLeaveSheet } from '../../zone/KeySheet'

export function useBreBKeysEdit() {
  const bottomSheetRef = useRef<PlatformSheet>(null)
  const { handleWhatsappContactCF } = useContactSupport()
  const handleClose = useLeaveSheet()
  return { bottomSheetRef, handleContactSupport: () => handleWhatsappContactCF(), handleClose }
}
