import type { ComponentProps } from 'react'
import { Text } from 'react-native'
import { pressByEnter } from '../press/pressByKeyboard'
import { FittingText } from './FittingText'
import { hasTouchRoom } from './hasTouchRoom'
import { touchRoom } from './touchRoom'

/** The one text that all components draw with: it keeps its size whatever the phone's font size is. */
export function BaseText({ onPress, style, ...rest }: ComponentProps<typeof Text>) {
  if (rest.adjustsFontSizeToFit)
    return <FittingText allowFontScaling={false} onPress={onPress} {...rest} style={style} />
  if (!onPress) return <Text allowFontScaling={false} {...rest} style={style} />
  return (
    <Text
      allowFontScaling={false}
      accessibilityRole="link"
      onPress={onPress}
      {...pressByEnter}
      {...rest}
      style={[style, hasTouchRoom(rest.numberOfLines) && touchRoom(style)]}
    />
  )
}
