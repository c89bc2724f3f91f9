import { ampli } from '@kuvo/data-access-analytics'
import type { PhotoType } from '@kuvo/shared-bff-util-documents'
import { Modal } from '@kuvo/ui-components-mobile-legacy'
import { Button, Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { IdStepMap, Platform } from '../analytics'
import { getPhotoInstructions, textsOf } from './getPhotoInstructions'

interface IdvPhotoInstructionsModalProps {
  onCloseModal: () => void
  photoType: PhotoType
}

/** Said before the camera opens, and again whenever somebody asks for help. */
export function IdvPhotoInstructionsModal({ onCloseModal, photoType }: IdvPhotoInstructionsModalProps) {
  const { t } = useTranslation('feature-journey-identity')
  const styles = useStyles()

  function goOn() {
    ampli.idvInstructionsSeen({ platform: Platform.App, step: IdStepMap[photoType] })
    onCloseModal()
  }

  return (
    <>
      <Modal.Content contentContainerStyle={styles.content}>
        <Text.Title variant="screen" role="heading">
          {t(`${textsOf(photoType)}.instructions.title`)}
        </Text.Title>
        {getPhotoInstructions(t, photoType).map(({ icon, text }) => (
          <View key={text} style={styles.row}>
            <View style={styles.niche}>
              <Icon name={icon} intensity="strong" />
            </View>
            <Text.Body variant="large" style={styles.text}>
              {text}
            </Text.Body>
          </View>
        ))}
      </Modal.Content>
      <Modal.Footer>
        <Button.Primary isFullWidth onPress={goOn}>
          {t(`${textsOf(photoType)}.instructions.action`)}
        </Button.Primary>
      </Modal.Footer>
    </>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  content: { gap: theme.Spacing16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing16 },
  niche: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 60,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    borderBottomLeftRadius: borderRadius.lg,
    borderBottomRightRadius: borderRadius.lg,
    backgroundColor: colors.kuvo[50],
  },
  text: { flex: 1 },
}))
