import { View } from 'react-native'
import type { KeyboardRoomProps } from './KeyboardRoom'

/** A browser makes room for the keyboard by itself. */
export const KeyboardRoom = ({ children, least = 0, style }: KeyboardRoomProps) => (
  <View style={[style, { paddingBottom: least }]}>{children}</View>
)
