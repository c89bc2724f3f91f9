/*
 * Picks the WhatsApp and email contacts by the kind of login: the CF pair when `isLoggedInAsFC` is
 * true, the general pair otherwise. Each entry holds an option, its address and a `write` function
 * that hands over to the matching handler.
 */
import { useAuth } from '@kuvo/shared-state'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { ChatOptions } from './ChatOptions'

/** The support of the company whose customer this is. */
export function useSupport() {
  const support = useContactSupport()
  const { channels } = support
  return useAuth().isLoggedInAsFC
    ? [
        {
          option: ChatOptions.WHATSAPP,
          address: channels.kuvo_whatsapp_to_show_cf,
          // Wraps the optional text in an object, as this handler takes it; the email handler is
          // passed on directly.
          write: (text?: string) => support.handleWhatsappContactCF({ text }),
        },
        { option: ChatOptions.EMAIL, address: channels.kuvo_email_cf, write: support.handleEmailContactCF },
      ]
    : [
        {
          option: ChatOptions.WHATSAPP,
          address: channels.kuvo_whatsapp_to_show,
          write: (text?: string) => support.handleWhatsappContact({ text }),
        },
        { option: ChatOptions.EMAIL, address: channels.kuvo_email, write: support.handleEmailContact },
      ]
}
