/*
 * Lays the instructions over the live camera: the close button, title and subtitle, the blueprint
 * with its choice of document, and a help button. The texts and images arrive ready made in the
 * step's settings, and choices and requests for help go back through callbacks. Because the
 * picture behind can be bright, a dark gradient lies under the words. Layers that are only looked
 * at let touches through.
 */
import type { IdType } from '@kuvo/shared-state'
import { Icon, Text } from '@kuvo/ui-kit'
import { colors, makeStyles, withAlpha } from '@kuvo/ui-theme'
import { LinearGradient } from 'expo-linear-gradient'
import { use } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { OVERLAY_TOP } from './CaptureLayout'
import { FloatingButton } from './FloatingButton'
import { IdvHeader } from './IdvHeader'
import { ImageSelector } from './ImageSelector'
import type { StepSettings } from './stepSettings'

interface CameraPhotoInstructionsProps {
  currentStepSettings: StepSettings
  /**
   * Optional: without it the help button is drawn but does nothing. It is handed the document
   * version from the settings, not the one toggled since.
   */
  openInstructionsModal?: (selectedDocumentVersion: IdType) => void
  setIdType?: (typeName: string) => void
}

/** Lies over the camera: what to photograph, where to hold it, and the way to help. */
export function CameraPhotoInstructions({
  currentStepSettings,
  openInstructionsModal,
  setIdType,
}: CameraPhotoInstructionsProps) {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'idv-authentication-photo' })
  const styles = useStyles()
  // The context is read directly, so a missing provider gives 0 instead of an error. The overlay
  // already starts OVERLAY_TOP below the edge, so only the rest of the inset is padded: an inset
  // 27 larger than OVERLAY_TOP pads 27, and a smaller one pads 0, never less.
  const top = use(SafeAreaInsetsContext)?.top ?? 0
  const { title, subtitle, photoType, images, mirrorImage, selectedDocumentVersion } = currentStepSettings
  return (
    <View style={[styles.overlay, { paddingTop: Math.max(top - OVERLAY_TOP, 0) }]}>
      <Shade />
      <IdvHeader currentStep={photoType} />
      <View style={styles.words}>
        <Text.Display role="heading" align="center" intensity="50">
          {title}
        </Text.Display>
        <Text.Body align="center" intensity="50">
          {subtitle}
        </Text.Body>
      </View>
      {images.length > 0 && <ImageSelector images={images} mirrorImage={mirrorImage} onImageToggled={setIdType} />}
      <View style={styles.help}>
        <Icon name="question" size={24} intensity="50" />
        <FloatingButton
          accessibilityLabel={t('help')}
          onPress={() => openInstructionsModal?.(selectedDocumentVersion)}
          style={styles.target}
        />
      </View>
    </View>
  )
}

/** Keeps the words legible over a bright picture. */
const Shade = () => (
  <LinearGradient
    colors={[withAlpha(colors.neutral[950], 0.72), withAlpha(colors.neutral[950], 0)]}
    style={shade.top}
  />
)

/**
 * The negative top undoes the overlay's offset, so the shade begins at the upper edge of the
 * camera's screen. Without pointerEvents none it would take the touches in its 200 points.
 */
const shade = StyleSheet.create({
  top: { position: 'absolute', top: -OVERLAY_TOP, left: 0, right: 0, height: 200, pointerEvents: 'none' },
})

/**
 * With box-none the overlay takes no touches itself, but its children can. The target fills the 48
 * by 48 help box and lies over the icon, so the whole square can be pressed.
 */
const useStyles = makeStyles((theme) => ({
  overlay: { flex: 1, alignItems: 'center', width: '100%', pointerEvents: 'box-none' },
  words: { paddingHorizontal: theme.Spacing24, marginBottom: theme.Spacing12, pointerEvents: 'none' },
  help: {
    position: 'absolute',
    left: theme.Spacing12,
    bottom: theme.Spacing48,
    zIndex: 20,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  target: { position: 'absolute', inset: 0 },
}))
