import { BaseText } from '@kuvo/ui-primitives'
import { useTheme } from '@kuvo/ui-theme'
import { getInitials } from '@kuvo/util-text-format'
import type { ReactElement } from 'react'
import { AvatarImage } from './AvatarImage'
import { Frame, type FrameProps } from './Frame'
import { AvatarColorToForeground, AvatarSizeToFontSize } from './tokens'

export interface AvatarIconProps extends Omit<FrameProps, 'children'> {
  /** Drawn as it comes, in its own size and colour. */
  icon?: ReactElement
}

function AvatarIcon({ icon, ...rest }: AvatarIconProps) {
  return <Frame {...rest}>{icon}</Frame>
}

export interface AvatarInitialsProps extends Omit<FrameProps, 'children'> {
  name?: string | null
}

function AvatarInitials({ name, size = 'md', color = 'primary', ...rest }: AvatarInitialsProps) {
  const { uiKit } = useTheme()
  const initials = getInitials(name)
  return (
    <Frame size={size} color={color} {...rest}>
      {initials ? (
        <BaseText
          accessibilityLabel={name ?? undefined}
          style={{
            color: AvatarColorToForeground(uiKit)[color],
            fontFamily: uiKit.fontFamily.outfit,
            fontSize: AvatarSizeToFontSize(uiKit)[size],
            fontWeight: uiKit.fontWeight.bold,
          }}
        >
          {initials}
        </BaseText>
      ) : null}
    </Frame>
  )
}

export const Avatar = { Icon: AvatarIcon, Image: AvatarImage, Initials: AvatarInitials }
