import type { ComponentProps } from 'react'
import { Text } from 'react-native'
import { pressByKeyboard } from './pressByKeyboard'

/** The one text that all components draw with: it keeps its size whatever the phone's font size is. */
export function BaseText({ onPress, ...rest }: ComponentProps<typeof Text>) {
  return <Text allowFontScaling={false} {...(onPress && { role: 'link', onPress, ...pressByKeyboard })} {...rest} />
}
