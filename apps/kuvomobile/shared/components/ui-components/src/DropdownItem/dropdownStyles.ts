import { KuvoV2Light } from '@kuvo/ui-theme'
import type { ViewStyle } from 'react-native'

const { ColorBackgroundBaseDefault: ground, ColorBackgroundPrimaryDefault: mark } = KuvoV2Light

export const DropdownItemContainerStyle: ViewStyle = { flexDirection: 'row' }

export const DropdownItemStyle = (isSelected: boolean): ViewStyle => ({
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  paddingHorizontal: 8,
  paddingVertical: 12,
  borderRadius: 12,
  backgroundColor: isSelected ? KuvoV2Light.ColorBackgroundPrimaryWeaker : ground,
})

/** The bar before a selected item. */
export const DropdownItemDecorationStyle = (isSelected: boolean): ViewStyle => ({
  width: 4,
  marginRight: 4,
  borderRadius: 99,
  backgroundColor: isSelected ? mark : ground,
})

export const RowStyle: ViewStyle = { paddingHorizontal: 16, paddingVertical: 14, backgroundColor: ground }
