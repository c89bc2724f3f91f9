import { Modal } from '@kuvo/ui-components-mobile-legacy'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

export function StillLoadingModal({ hideModal }: { hideModal: () => void }) {
  const { t } = useTranslation('feature-journey-originations', { keyPrefix: 'still-loading-modal' })
  return (
    <Modal.Content>
      <View testID="still-loading-modal" style={useStyles().body}>
        <Text.Title variant="screen">{t('title')}</Text.Title>
        <Text.Body variant="large">{t('subtitle')}</Text.Body>
        <Button.Primary isFullWidth testID="close-button" onPress={hideModal}>
          {t('buttons.close')}
        </Button.Primary>
      </View>
    </Modal.Content>
  )
}

const useStyles = makeStyles((theme) => ({ body: { width: '100%', gap: theme.Spacing16 } }))
