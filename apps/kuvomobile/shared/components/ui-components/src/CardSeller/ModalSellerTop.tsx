import { Avatar, Modal } from '@kuvo/ui-components-mobile-legacy'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { CloseButton } from '../CloseButton/CloseButton'
import { featureItemData } from './features'

interface ModalSellerTopProps {
  isVisible: boolean
  /** Closes it. */
  onPress: () => void
  testID: string
}

/** What the distinction means. */
export function ModalSellerTop({ isVisible, onPress, testID }: ModalSellerTopProps) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'card-seller' })
  const styles = useStyles()
  return (
    <Modal.Root testID={testID} mode="bottom" visible={isVisible} onCancel={onPress}>
      <Modal.Header style={styles.header}>
        <Text.Title variant="section" role="heading" style={styles.fill}>
          {t('title-top')}
        </Text.Title>
        <CloseButton onPress={onPress} />
      </Modal.Header>
      <Modal.Content contentContainerStyle={styles.sections}>
        <Text.Body variant="large">{t('description-top')}</Text.Body>
        {featureItemData.map(({ icon, first, second, description }, index) => (
          <View key={first} style={[styles.section, index === 1 && styles.middle]}>
            <Avatar icon={icon} />
            <View style={styles.fill}>
              <Text.Title>{`${t(first)} ${t(second)}`}</Text.Title>
              <Text.Body>{t(description)}</Text.Body>
            </View>
          </View>
        ))}
      </Modal.Content>
      <Modal.Footer>
        <Button.Primary isFullWidth testID={`${testID}-close-button`} onPress={onPress}>
          {t('close')}
        </Button.Primary>
      </Modal.Footer>
    </Modal.Root>
  )
}

const useStyles = makeStyles((theme) => ({
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: theme.Spacing16 },
  fill: { flex: 1 },
  sections: { gap: theme.Spacing16 },
  section: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  // Rules set it apart from its neighbours.
  middle: {
    paddingVertical: theme.Spacing16,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.color.stroke.neutral.weak,
  },
}))
