import { useTheme } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import {
  type AvatarColor,
  AvatarColorToBackground,
  AvatarColorToBorder,
  type AvatarSize,
  AvatarSizeToBorderRadius,
  AvatarSizeToPx,
} from './tokens'

export interface FrameProps extends ComponentProps<typeof View> {
  size?: AvatarSize
  color?: AvatarColor
}

export function Frame({ size = 'md', color = 'primary', style, ...rest }: FrameProps) {
  const { uiKit } = useTheme()
  const side = AvatarSizeToPx(uiKit)[size]
  const look = {
    width: side,
    height: side,
    borderRadius: AvatarSizeToBorderRadius(uiKit)[size],
    backgroundColor: AvatarColorToBackground(uiKit)[color],
    borderColor: AvatarColorToBorder(uiKit)[color],
  }
  return <View {...rest} style={[styles.frame, look, style]} />
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderStyle: 'solid' },
})
