import { Modal, Typography } from '@kuvo/ui-components-mobile-legacy'
import { Avatar } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'

interface WebRedirectionModalProps {
  storeDomain: string
  logoUrl: string
}

/** Says where one is going. It can't be closed and ends by itself. */
export function WebRedirectionModal({ storeDomain, logoUrl }: WebRedirectionModalProps) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'web-redirection-modal' })
  const styles = useStyles()
  return (
    <>
      <Modal.Header>
        <Avatar.Image size="md" source={{ uri: logoUrl }} style={styles.logo} />
      </Modal.Header>
      <Modal.Content>
        <Typography role="heading" variant="HeadlineSmDefault" color="ColorTextBaseStrong" style={styles.title}>
          {t('title')}
        </Typography>
        <Typography variant="BodySmDefault">
          {t('body-1')} <Typography variant="BodySmStrong">{storeDomain}</Typography> {t('body-2')}
        </Typography>
      </Modal.Content>
    </>
  )
}

const useStyles = makeStyles((theme) => ({
  logo: { borderWidth: 1, borderColor: theme.ColorBorderBaseWeak },
  title: { marginVertical: theme.Spacing8 },
}))
