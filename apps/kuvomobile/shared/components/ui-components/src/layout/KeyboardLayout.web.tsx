import { View } from 'react-native'
import type { KeyboardLayoutProps } from './KeyboardLayout'

/** A browser makes room for the keyboard by itself. */
export const KeyboardLayout = ({ keyboardVerticalOffset: _, ...props }: KeyboardLayoutProps) => <View {...props} />
