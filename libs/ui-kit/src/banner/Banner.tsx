import { IconName } from '@kuvo/ui-icons'
import { type UiKitTheme, useTheme } from '@kuvo/ui-theme'
import type { ComponentProps, ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Avatar } from '../avatar/Avatar'
import type { AvatarColor } from '../avatar/tokens'
import { Icon } from '../icon/Icon'
import { Text } from '../text/Text'
import { focusRing } from '../touch/focusRing'
import { TouchArea } from '../touch/TouchArea'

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
  const { uiKit } = useTheme()
  const { avatar, glyph, ...fill } = getBannerColors(uiKit, type ?? 'neutral')
  const { spacing, borderRadius, size } = uiKit
  const isSingleLine = !cta && !(title && description)

  return (
    <View
      {...rest}
      style={[
        styles.box,
        { padding: spacing[3], gap: spacing[3], borderRadius: borderRadius.lg, ...fill },
        isSingleLine && styles.singleLine,
        style,
      ]}
    >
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
      <View style={[styles.content, { gap: spacing[2] }]}>
        {(title || description) && (
          <View style={{ gap: spacing[1] }}>
            {title ? <Text.Title intensity="900">{title}</Text.Title> : null}
            {description ? <Text.Body intensity="900">{description}</Text.Body> : null}
          </View>
        )}
        {cta}
      </View>
      {onClose && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close banner"
          onPress={onClose}
          style={[styles.close, focusRing, { width: size[24], height: size[24], borderRadius: borderRadius.sm }]}
        >
          <TouchArea width={size[24]} height={size[24]} />
          <Icon name={IconName.Close} size={20} intensity="900" />
        </Pressable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'flex-start', borderWidth: 1, borderStyle: 'solid' },
  singleLine: { alignItems: 'center' },
  content: { flex: 1 },
  close: { alignItems: 'center', justifyContent: 'center' },
})
