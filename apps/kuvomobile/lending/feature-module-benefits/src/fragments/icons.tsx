/*
 * Draws the round badges of the benefit pages: a named icon or a picture, on a plain ground or on
 * the sun gradient. They share one circle style and lay over it just what differs, so a change to
 * its shape or alignment reaches them all.
 */
import { Icon, type IconProps } from '@kuvo/ui-kit'
import { gradients, makeStyles } from '@kuvo/ui-theme'
import { LinearGradient } from 'expo-linear-gradient'
import { Image, type ImageSourcePropType, View } from 'react-native'

type NamedIconProps = Pick<IconProps, 'name' | 'color'>

/**
 * `primary` comes second in the list so that its ground wins over the neutral one of the circle.
 */
export function PrimaryIcon({ name, color }: NamedIconProps) {
  const styles = useStyles()
  return (
    <View style={[styles.circle, styles.primary]}>
      <Icon name={name} color={color} />
    </View>
  )
}

/**
 * Diameters of the circle. `md` equals the 48 of the shared style.
 */
const sizes = { sm: 32, md: 48, lg: 64 }

/**
 * The size changes the circle alone, as the icon stays at 24: `sm` leaves 4 around it on each side
 * and `lg` leaves 20.
 */
export function StandardIcon({ name, color, size = 'md' }: NamedIconProps & { size?: keyof typeof sizes }) {
  const styles = useStyles()
  return (
    <View style={[styles.circle, { width: sizes[size], height: sizes[size] }]}>
      <Icon name={name} color={color} size={24} />
    </View>
  )
}

interface PictureProps {
  source: ImageSourcePropType
}

/**
 * A picture of 40 in a circle of 48 leaves a ring of 4 in the neutral ground.
 */
export function ImageIcon({ source }: PictureProps) {
  const styles = useStyles()
  return (
    <View style={styles.circle}>
      <Image source={source} style={styles.picture} />
    </View>
  )
}

/**
 * Here the picture is 24 wide, which leaves 12 of the ground on each side.
 */
export function SmallImageIcon({ source }: PictureProps) {
  const styles = useStyles()
  return (
    <View style={styles.circle}>
      <Image source={source} style={styles.small} />
    </View>
  )
}

/**
 * Same measures as ImageIcon, but the ring of 4 shows the gradient.
 */
export function ImageIconGradient({ source }: PictureProps) {
  const styles = useStyles()
  return (
    <LinearGradient {...gradients.sun} style={styles.circle}>
      <Image source={source} style={styles.picture} />
    </LinearGradient>
  )
}

/** The sun behind an icon: something was won. */
export function AvatarIconGradient({ icon }: { icon: string }) {
  const styles = useStyles()
  return (
    <LinearGradient {...gradients.sun} style={styles.circle}>
      <Icon name={icon} intensity="strong" />
    </LinearGradient>
  )
}

/**
 * The pictures are rounded themselves because the circle doesn't clip what lies in it; square
 * corners would stick out.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, colors } }) => ({
  circle: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.full,
    backgroundColor: colors.neutral[50],
  },
  primary: { backgroundColor: colors.kuvo[100] },
  picture: { width: 40, height: 40, borderRadius: borderRadius.full },
  small: { width: 24, height: 24, borderRadius: borderRadius.full },
}))
