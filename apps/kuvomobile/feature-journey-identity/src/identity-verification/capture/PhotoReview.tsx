/*
 * Supplies the parts of the review: the photo with its button for another try, the column that
 * holds them, and the send button. What a press does is left to the caller. The picture shows a
 * person or a document, so its box is hidden in session recordings.
 */
import { hiddenInRecording } from '@kuvo/data-access-session-monitor'
import { Button } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { Image, View } from 'react-native'
import { toPhotoSource } from './toPhotoSource'

interface PhotoImageWithActionsProps {
  photoPath?: string
  onPressAction: () => void
  /**
   * Blocks another try while the photo is being sent, and after it has been.
   */
  isLoading: boolean
}

/** The photo that was just taken, and the way to take it again. */
export function PhotoImageWithActions({ photoPath, onPressAction, isLoading }: PhotoImageWithActionsProps) {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'idv-authentication-photo' })
  const styles = useStyles()
  // An Image without a source would leave an empty frame, so nothing is drawn without a path.
  if (!photoPath) return null
  return (
    <View {...hiddenInRecording} style={styles.photoBox}>
      <Image source={{ uri: toPhotoSource(photoPath) }} accessibilityLabel={t('photo')} style={styles.photo} />
      <View style={styles.again}>
        <Button size="sm" variant="ghost" disabled={isLoading} onPress={onPressAction} style={styles.againButton}>
          {t('take-photo-again')}
        </Button>
      </View>
    </View>
  )
}

/** First the photo, below it the button that sends it. */
export const PhotoVerificationContainer = ({ style, ...rest }: ComponentProps<typeof View>) => (
  <View {...rest} style={[useStyles().review, style]} />
)

/**
 * Props come after the size, so a caller can still choose another.
 */
export const SendPhotoButton = (props: ComponentProps<typeof Button>) => <Button size="lg" {...props} />

/**
 * The box is sized as a share of its parent, and the photo fills it, cropped by cover where the
 * proportions differ. The button floats over its lower edge and needs a light ground to be read
 * there.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  review: { flex: 1, alignItems: 'center', gap: theme.Spacing16 },
  photoBox: { width: '80%', height: '70%' },
  photo: { width: '100%', height: '100%', resizeMode: 'cover', borderRadius: borderRadius.xl },
  again: { position: 'absolute', left: 0, right: 0, bottom: theme.Spacing16, alignItems: 'center' },
  againButton: { backgroundColor: colors.neutral[50] },
}))
