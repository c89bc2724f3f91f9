/*
 * Lays out the card that both the complete and the incomplete state use: texts on the left, a
 * picture on the right. `look` chooses the background as well as the picture's file, and the
 * callers pass measures that fit their size. When the picture can't be loaded, an icon takes its
 * place and the texts stay as they are.
 */
import { Icon, Text } from '@kuvo/ui-kit'
import { usePictureFailure } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { Installation } from '@kuvo/util-environment'
import { Image } from 'expo-image'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { type DimensionValue, useWindowDimensions, View } from 'react-native'
import { Touchable } from '../Touchable/Touchable'

interface ShippingFrameProps {
  look: 'complete' | 'incomplete'
  width: DimensionValue
  /**
   * The width to start from; the column may become narrower when the card is.
   */
  textWidth: number
  pictureArea: DimensionValue
  /**
   * Relative to the picture area, which clips what sticks out, so a negative `top` cuts off the
   * upper edge.
   */
  picture: { width: number; top: number; left: number }
  title: string
  description: string
  onPress?: () => void
  /** Between the description and the call to action. */
  children?: ReactNode
}

export function ShippingFrame({
  look,
  width,
  textWidth,
  pictureArea,
  picture,
  title,
  description,
  onPress,
  children,
}: ShippingFrameProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.free-shipping-v2.card' })
  const styles = useStyles()
  // A plain view without `onPress`, so that a card that does nothing isn't announced as a button;
  // the call to action is left out on the same condition.
  const Frame = onPress ? Touchable : View
  return (
    <Frame {...(onPress && { onPress })} style={[styles.card, styles[look], { width }]}>
      <View style={[styles.texts, { width: textWidth }]}>
        <Text.Title variant="group" color="success" intensity="default">
          {title}
        </Text.Title>
        <Text.Legal>{description}</Text.Legal>
        {children}
        {onPress && (
          <Text.Title variant="caption" color="interactive" intensity="default">
            {t('cta')}
          </Text.Title>
        )}
      </View>
      <View style={[styles.area, { width: pictureArea }]}>
        <Picture name={look} place={picture} />
      </View>
    </Frame>
  )
}

/** On narrower phones the picture moves in by what they miss. */
const designWidth = 390

interface PictureProps {
  name: string
  place: ShippingFrameProps['picture']
}

function Picture({ name, place }: PictureProps) {
  const styles = useStyles()
  const address = `${Installation.STATIC_IMAGES_URL}/marketplace/free-shipping/${name}.png`
  // A window of 360 misses 30, so a `left` of 70 becomes 40. One of 390 or more misses nothing,
  // and a `left` of 0 stays 0.
  const missing = Math.max(0, designWidth - useWindowDimensions().width)
  const [hasFailed, reportFailure] = usePictureFailure(address)
  if (hasFailed) {
    return (
      <View style={styles.substitute}>
        <Icon name="truck" size={40} color="success" />
      </View>
    )
  }
  // The picture's box is square, with the width as its height. The adjusted `left` must come after
  // `place`, or the original one would win.
  return (
    <Image
      source={{ uri: address }}
      contentFit="contain"
      onError={reportFailure}
      style={[styles.picture, place, { height: place.width, left: Math.max(0, place.left - missing) }]}
    />
  )
}

/**
 * With a shrink of 1000 against 1, the picture area gives up nearly all the missing width until
 * its 72 are reached; only then do the texts narrow.
 */
const useStyles = makeStyles((theme) => ({
  card: {
    flexDirection: 'row',
    maxWidth: '100%',
    borderWidth: 1,
    borderColor: theme.color.stroke.neutral.weak,
    borderRadius: theme.border.radius.round[12],
    overflow: 'hidden',
  },
  complete: { backgroundColor: theme.color.background.success.weaker },
  incomplete: { backgroundColor: theme.color.background.neutral.weakest },
  // On a narrow phone the text gives way before the picture is gone.
  texts: { flexShrink: 1, gap: theme.Spacing4, paddingVertical: theme.Spacing16, paddingLeft: theme.Spacing16 },
  area: { flexShrink: 1000, minWidth: 72, overflow: 'hidden' },
  picture: { position: 'absolute' },
  substitute: { flex: 1, justifyContent: 'center', paddingLeft: theme.Spacing16 },
}))
