import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'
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
  const styles = useStyles()
  return <View {...rest} style={[styles.frame, styles[size], styles[color], style]} />
}

const useStyles = makeStyles(({ uiKit }) => {
  const [sides, radii] = [AvatarSizeToPx(uiKit), AvatarSizeToBorderRadius(uiKit)]
  const [fills, borders] = [AvatarColorToBackground(uiKit), AvatarColorToBorder(uiKit)]
  const box = (size: AvatarSize) => ({ width: sides[size], height: sides[size], borderRadius: radii[size] })
  const tint = (color: AvatarColor) => ({ backgroundColor: fills[color], borderColor: borders[color] })
  return {
    frame: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderStyle: 'solid' },
    md: box('md'),
    sm: box('sm'),
    xs: box('xs'),
    primary: tint('primary'),
    info: tint('info'),
    success: tint('success'),
    warning: tint('warning'),
    danger: tint('danger'),
    neutral: tint('neutral'),
  }
})
