import { Contacts } from '@kuvo/util-environment'
import { isAndroid, openURLExternally } from '@kuvo/utils'
import { CHANNELS_LINKS } from './CHANNELS_LINKS'

type ChatParameters = Record<string, string | null | undefined>

// Each opens in the background: whoever calls hears of no failure. `text` is the message that waits to be sent.
const support = {
  channels: CHANNELS_LINKS,
  handleWhatsappContact: (parameters?: ChatParameters) => openChat(CHANNELS_LINKS.kuvo_whatsapp, parameters),
  handleWhatsappContactCF: (parameters?: ChatParameters) => openChat(CHANNELS_LINKS.kuvo_whatsapp_cf, parameters),
  handleEmailContact: () => open(`mailto:${CHANNELS_LINKS.kuvo_email}`),
  handleEmailContactCF: () => open(`mailto:${CHANNELS_LINKS.kuvo_email_cf}`),
}

export const useContactSupport = () => support

function openChat(phone: string, parameters: ChatParameters = {}) {
  const query = Object.entries({ phone, ...parameters })
    .filter((entry): entry is [string, string] => entry[1] !== null && entry[1] !== undefined)
    .map((entry) => entry.map(encodeURIComponent).join('='))
    .join('&')
  const webLink = `${Contacts.WHATSAPP_WEB_URL}/send?${query}`
  // Only Android says when the app is missing, so that the web can take over.
  if (isAndroid) open(`whatsapp://send?${query}`, () => openURLExternally(webLink))
  else open(webLink)
}

function open(address: string, onFailure?: () => void) {
  openURLExternally(address, onFailure).catch((error) => console.error(error))
}
