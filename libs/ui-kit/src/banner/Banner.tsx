import { IconName } from '@kuvo/ui-icons'
import { ButtonSurface } from '@kuvo/ui-primitives'
import { makeStyles, type UiKitTheme, useTheme } from '@kuvo/ui-theme'
import type { ComponentProps, ReactNode } from 'react'
import { View } from 'react-native'
import { Avatar } from '../avatar/Avatar'
import type { AvatarColor } from '../avatar/tokens'
import { Icon } from '../icon/Icon'
import { Text } from '../text/Text'

export const BannerTypes = ['neutral', 'info', 'success', 'warning', 'danger'] as const
export type BannerType = (typeof BannerTypes)[number]

const palettes = {
  neutral: 'neutral',
  info: 'aqua',
  success: 'green',
  warning: 'yellow',
  danger: 'red',
} as const satisfies Record<BannerType, string>

export function getBannerColors({ colors }: Pick<UiKitTheme, 'colors'>, type: BannerType) {
  const glyph = palettes[type]
  const avatar: AvatarColor = type
  return { backgroundColor: colors[glyph][50], borderColor: colors[glyph][200], avatar, glyph }
}

export interface BannerProps extends Omit<ComponentProps<typeof View>, 'children'> {
  type?: BannerType | null
  title?: string | null
  description?: string | null
  avatarIcon?: IconName | (string & {}) | null
  /** A picture of the app or the address of one; it takes the icon's place. */
  avatarImage?: number | string | null
  cta?: ReactNode
  onClose?: () => void
}

export function Banner({
  type,
  title,
  description,
  avatarIcon,
  avatarImage,
  cta,
  onClose,
  style,
  ...rest
}: BannerProps) {
  const styles = useStyles()
  const { avatar, glyph, ...fill } = getBannerColors(useTheme().uiKit, type ?? 'neutral')
  const isSingleLine = !cta && !(title && description)

  return (
    <View {...rest} style={[styles.box, fill, isSingleLine && styles.singleLine, style]}>
      {avatarImage ? (
        <Avatar.Image
          source={typeof avatarImage === 'string' ? { uri: avatarImage } : avatarImage}
          size="sm"
          color={avatar}
        />
      ) : avatarIcon ? (
        <Avatar.Icon
          icon={<Icon name={avatarIcon} size={20} color={glyph} intensity="700" />}
          size="sm"
          color={avatar}
        />
      ) : null}
      <View style={styles.content}>
        {(title || description) && (
          <View style={styles.texts}>
            {title ? <Text.Title intensity="900">{title}</Text.Title> : null}
            {description ? <Text.Body intensity="900">{description}</Text.Body> : null}
          </View>
        )}
        {cta}
      </View>
      {onClose && (
        <ButtonSurface accessibilityLabel="Close banner" activeOpacity={0.6} onPress={onClose} style={styles.close}>
          <Icon name={IconName.Close} size={20} intensity="900" />
        </ButtonSurface>
      )}
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, size, spacing } }) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    padding: spacing[3],
    gap: spacing[3],
    borderWidth: 1,
    borderStyle: 'solid',
    borderRadius: borderRadius.lg,
  },
  singleLine: { alignItems: 'center' },
  content: { flex: 1, gap: spacing[2] },
  texts: { gap: spacing[1] },
  close: { width: size[24], height: size[24], borderRadius: borderRadius.sm },
}))
