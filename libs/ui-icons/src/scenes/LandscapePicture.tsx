import { Image, type StyleProp, View, type ViewStyle } from 'react-native'
import type { LandscapeHour } from './Landscape'

const pictures: Record<LandscapeHour, number> = {
  morning: require('../generated/landscape-morning.png'),
  violet: require('../generated/landscape-violet.png'),
  amber: require('../generated/landscape-amber.png'),
}

interface LandscapePictureProps {
  hour?: LandscapeHour
  height: number
  style?: StyleProp<ViewStyle>
}

/** `Landscape` as a picture, over the full width: the first screen draws one view in place of a hundred. */
export function LandscapePicture({ hour = 'morning', height, style }: LandscapePictureProps) {
  return (
    <View aria-hidden style={[{ height, overflow: 'hidden' }, style]}>
      <Image source={pictures[hour]} style={{ width: '100%', height: 'auto', aspectRatio: 390 / 460 }} />
    </View>
  )
}
