import { ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { use } from 'react'
import { WebRedirectionModal } from './WebRedirectionModal'

export const WEB_REDIRECTION_DELAY = 2500

interface Redirection {
  storeDomain: string
  logoUrl: string
  /** Leaves for the store. */
  onRedirect: () => void
}

/** Tells people where they are going before they leave the app. */
export function UseWebRedirection() {
  const { showModal, hideModal } = use(ModalContext)
  function showRedirectionModal({ storeDomain, logoUrl, onRedirect }: Redirection) {
    // Nobody can close the notice, so it ends also when the screen behind it has gone.
    setTimeout(() => {
      hideModal()
      onRedirect()
    }, WEB_REDIRECTION_DELAY)
    showModal({ closable: false, content: <WebRedirectionModal storeDomain={storeDomain} logoUrl={logoUrl} /> })
  }
  return { showRedirectionModal }
}
