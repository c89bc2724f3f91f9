import { useKuvoRoute } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { Chat } from './Chat'
import { ContactPage } from './ContactPage'

/** Where a request goes to support by the chosen channel. Without a request, it is there for any question. */
export function ConfirmationChat() {
  const { params } = useKuvoRoute<{ request?: 'deactivation' } | undefined>()
  return params?.request === 'deactivation' ? <DeactivationRequest /> : <Chat />
}

/** Nobody is deactivated from here: support does it once it has heard from the person. */
function DeactivationRequest() {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'contact-us.deactivate-digital-user.request' })
  return <ContactPage title={t('title')} description={t('description')} message={t('message')} />
}
