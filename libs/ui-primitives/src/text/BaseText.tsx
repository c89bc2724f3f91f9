import { type ComponentProps, createContext, use } from 'react'
import { Text } from 'react-native'
import { pressByEnter } from '../press/pressByKeyboard'
import { FittingText } from './FittingText'
import { hasTouchRoom } from './hasTouchRoom'
import { touchRoom } from './touchRoom'

/** There a link takes no room around it: in a browser it would lie over the links of the next line. */
const SentenceContext = createContext(false)

/** The one text that all components draw with: it keeps its size whatever the phone's font size is. */
export function BaseText({ onPress, style, ...rest }: ComponentProps<typeof Text>) {
  if (rest.adjustsFontSizeToFit)
    return <FittingText allowFontScaling={false} onPress={onPress} {...rest} style={style} />
  if (!onPress) {
    const text = <Text allowFontScaling={false} {...rest} style={style} />
    return typeof rest.children === 'object' ? <SentenceContext value={true}>{text}</SentenceContext> : text
  }
  const hasRoom = hasTouchRoom(rest.numberOfLines) && !use(SentenceContext)
  return (
    <Text
      allowFontScaling={false}
      accessibilityRole="link"
      onPress={onPress}
      {...pressByEnter}
      {...rest}
      style={[style, hasRoom && touchRoom(style)]}
    />
  )
}
