/*
 * Shows the support channels and, for somebody logged in, a row that starts a deactivation. That
 * row opens a dialog first; confirming there pushes the confirmation page with a request
 * parameter.
 */
import { useAuth } from '@kuvo/shared-state'
import { ItemList } from '@kuvo/ui-components'
import { ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { FeatureProfileRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useContext } from 'react'
import { useTranslation } from 'react-i18next'
import { ContactPage } from './ContactPage'
import { ModalDeactivateDigitalUser } from './ModalDeactivateDigitalUser'

/** Whom one can ask, and the way out of Kuvo. */
export function Chat() {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'contact-us' })
  const { isLoggedIn } = useAuth()
  return (
    <ContactPage title={t('title')} description={t('description')}>
      {isLoggedIn && <Deactivation />}
    </ContactPage>
  )
}

/**
 * A component of its own, so the modal and navigation hooks run only for somebody logged in.
 */
function Deactivation() {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'contact-us.deactivate-digital-user' })
  const { showModal, hideModal } = useContext(ModalContext)
  const navigation = useKuvoNavigation()
  // ConfirmationChat compares this exact value; without it, that page shows the general Chat
  // instead of the request.
  const request = () =>
    navigation.push(FeatureProfileRoutes.FEATURE_MODULE_PROFILE_CONFIRM_CHAT, { request: 'deactivation' })
  const ask = () =>
    showModal({
      onCancel: hideModal,
      content: <ModalDeactivateDigitalUser hideModal={hideModal} redirectToConfirm={request} />,
    })
  return <ItemList items={[{ title: t('title'), description: t('description'), onPress: ask }]} />
}
