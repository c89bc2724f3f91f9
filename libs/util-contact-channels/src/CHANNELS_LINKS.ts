/*
 * Gathers contact values from `Contacts` in one object, built once when the module loads. Most
 * pass through unchanged; two numbers are also spaced out for reading, and one address loses its
 * scheme to serve as a label.
 */
import { Contacts } from '@kuvo/util-environment'

/** Where people reach the company. */
export const CHANNELS_LINKS = {
  /** Digits only, the country's code first; `_cf` is the savings company's. */
  kuvo_whatsapp: Contacts.SUPPORT_WHATSAPP,
  kuvo_whatsapp_cf: Contacts.SUPPORT_WHATSAPP_CF,
  kuvo_whatsapp_to_show: grouped(Contacts.SUPPORT_WHATSAPP),
  kuvo_whatsapp_to_show_cf: grouped(Contacts.SUPPORT_WHATSAPP_CF),
  kuvo_support_whatsapp: Contacts.SUPPORT_WHATSAPP_FURTHER,
  kuvo_phone_call: Contacts.SUPPORT_PHONE,
  sic_url: Contacts.CONSUMER_AUTHORITY_URL,
  sic_label: Contacts.CONSUMER_AUTHORITY_URL.replace(/^https?:\/\//, ''),
  kuvo_email: Contacts.SUPPORT_EMAIL,
  kuvo_email_cf: Contacts.SUPPORT_EMAIL_CF,
  instagram: Contacts.INSTAGRAM_URL,
  facebook: Contacts.FACEBOOK_URL,
  linkedin: Contacts.LINKEDIN_URL,
  web: Contacts.PUBLIC_DOMAIN,
}

/** "573001234567" → "+57 300 123 4567" */
function grouped(number: string) {
  // A text of fewer than nine digits, or with other characters, comes back unchanged.
  return number.replace(/^(\d\d)(\d{3})(\d{3})(\d+)$/, '+$1 $2 $3 $4')
}
