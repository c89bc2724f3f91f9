import type { ComponentProps } from 'react'
import { Platform, Text } from 'react-native'
import { pressByEnter } from '../press/pressByKeyboard'
import { FittingText } from './FittingText'
import { touchRoom } from './touchRoom'

/** The one text that all components draw with: it keeps its size whatever the phone's font size is. */
export function BaseText({ onPress, style, ...rest }: ComponentProps<typeof Text>) {
  if (rest.adjustsFontSizeToFit)
    return <FittingText allowFontScaling={false} onPress={onPress} {...rest} style={style} />
  if (!onPress) return <Text allowFontScaling={false} {...rest} style={style} />
  // In that room a browser would draw the line after the last one.
  const isCut = Platform.OS === 'web' && (rest.numberOfLines ?? 0) > 1
  return (
    <Text
      allowFontScaling={false}
      accessibilityRole="link"
      onPress={onPress}
      {...pressByEnter}
      {...rest}
      style={[style, !isCut && touchRoom(style)]}
    />
  )
}
