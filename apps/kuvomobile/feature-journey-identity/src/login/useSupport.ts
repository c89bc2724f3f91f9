import { useContactSupport } from '@kuvo/util-contact-channels'

/** The chat with the people who help. */
export function useSupport() {
  const { handleWhatsappContact } = useContactSupport()
  return { handleContactSupport: () => handleWhatsappContact() }
}
