import { Installation } from '@kuvo/util-environment'

/** Where people reach the company. */
export const CHANNELS_LINKS = {
  /** Digits only, the country's code first. */
  kuvo_whatsapp: Installation.SUPPORT_WHATSAPP,
  kuvo_phone_call: Installation.SUPPORT_PHONE,
}
