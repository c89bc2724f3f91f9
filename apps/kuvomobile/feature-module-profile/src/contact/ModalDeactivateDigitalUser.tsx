/*
 * Draws the content of the dialog that explains a deactivation and offers two ways on. It holds no
 * state and sends nothing itself: the caller passes in how to close the dialog and how to move on
 * to the request. Both buttons close the dialog, but only the one for the request also navigates.
 */
import { Button, ComponentStyleVariant, Modal, Typography } from '@kuvo/ui-components-mobile-legacy'
import { Avatar, Icon } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'

interface ModalDeactivateDigitalUserProps {
  hideModal: () => void
  redirectToConfirm: () => void
}

/** What a deactivation means, before support is asked for it. */
export function ModalDeactivateDigitalUser({ hideModal, redirectToConfirm }: ModalDeactivateDigitalUserProps) {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'contact-us.deactivate-digital-user.modal' })
  const styles = useStyles()

  // Does both steps in one press; without `hideModal` the dialog would be left open after the page
  // behind it has changed.
  function request() {
    redirectToConfirm()
    hideModal()
  }

  return (
    <>
      <Modal.Header>
        <Avatar.Icon color="warning" size="md" icon={<Icon name="warning" color="warning" />} />
        <Typography variant="HeadlineMdDefault" color="ColorTextBaseStrong" role="heading">
          {t('title')}
        </Typography>
      </Modal.Header>
      <Modal.Content style={styles.content}>
        <Typography variant="BodySmDefault">{t('description-1')}</Typography>
        <Typography variant="BodySmDefault">{t('description-2')}</Typography>
        <Button variant={ComponentStyleVariant.GHOST} onPress={request} style={[styles.button, styles.request]}>
          {t('buttons.request-deactivation')}
        </Button>
        <Button onPress={hideModal} style={styles.button}>
          {t('buttons.cancel-deactivation')}
        </Button>
      </Modal.Content>
    </>
  )
}

/**
 * `request` comes after `button` in the style array, so it adds its background and would win if
 * both set the same property.
 */
const useStyles = makeStyles((theme) => ({
  content: { gap: theme.Spacing12 },
  button: { width: '100%' },
  request: { backgroundColor: theme.ColorBackgroundBaseStronger },
}))
