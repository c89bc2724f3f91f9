import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet'
import { View } from 'react-native'

export const SheetPanel = ({ style }: BottomSheetBackgroundProps) => <View style={[style, { pointerEvents: 'none' }]} />
