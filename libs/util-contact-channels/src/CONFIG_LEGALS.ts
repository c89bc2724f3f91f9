import { Contacts } from '@kuvo/util-environment'
import { CHANNELS_LINKS } from './CHANNELS_LINKS'

/** Who the company is by law, and how it is reached. */
export const CONFIG_LEGALS = {
  kuvo_address: Contacts.LEGAL_ADDRESS,
  nit: Contacts.LEGAL_TAX_ID,
  legal_name: Contacts.LEGAL_NAME,
  ...CHANNELS_LINKS,
}
