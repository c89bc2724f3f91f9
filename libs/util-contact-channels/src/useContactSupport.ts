import { Installation } from '@kuvo/util-environment'
import { isAndroid, openURLExternally } from '@kuvo/utils'
import { CHANNELS_LINKS } from './CHANNELS_LINKS'

type ChatParameters = Record<string, string | undefined>

/** `text` is the message that waits to be sent. */
const handleWhatsappContact = (parameters?: ChatParameters) => openChat(CHANNELS_LINKS.kuvo_whatsapp, parameters)

const channels = { handleWhatsappContact }

export const useContactSupport = () => channels

/** Opens in the background: whoever calls hears of no failure. */
function openChat(phone: string, parameters: ChatParameters = {}) {
  const query = Object.entries({ phone, ...parameters })
    .filter((entry): entry is [string, string] => entry[1] !== undefined)
    .map((entry) => entry.map(encodeURIComponent).join('='))
    .join('&')
  const webLink = `${Installation.WHATSAPP_WEB_URL}/send?${query}`
  const openWeb = () => openURLExternally(webLink)
  // Only Android says when the app is missing, so that the web can take over.
  const opening = isAndroid ? openURLExternally(`whatsapp://send?${query}`, openWeb) : openWeb()
  opening.catch((error) => console.error(error))
}
