import { Image, type StyleProp, View, type ViewStyle } from 'react-native'

interface LandscapePictureProps {
  height: number
  style?: StyleProp<ViewStyle>
}

/** `Landscape` as a picture, over the full width: the first screen draws one view in place of a hundred. */
export function LandscapePicture({ height, style }: LandscapePictureProps) {
  return (
    <View aria-hidden style={[{ height, overflow: 'hidden' }, style]}>
      <Image
        source={require('../generated/landscape.png')}
        style={{ width: '100%', height: undefined, aspectRatio: 390 / 460 }}
      />
    </View>
  )
}
