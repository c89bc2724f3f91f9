import { borderRadius, colors, size, spacing } from '@kuvo/ui-theme'
import { type ComponentProps, type ReactNode, useState } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Path, Svg } from 'react-native-svg'
import { focusRing } from '../touch/focusRing'
import { TouchArea } from '../touch/TouchArea'

export const CHECKBOX_SIZE = size[24]
export const CHECKBOX_ICON_SIZE = size[16]
export const CHECKBOX_GAP = spacing[2]
export const CHECKBOX_ICON_COLOR = colors.neutral[50]

const border = 2

/** A disabled box keeps its colours; the row fades as a whole. */
export function getCheckboxColors(selected: boolean, _disabled?: boolean) {
  return selected
    ? { backgroundColor: colors.kuvo[700], borderColor: colors.kuvo[700] }
    : { backgroundColor: 'transparent', borderColor: colors.neutral[400] }
}

export interface CheckboxProps extends Omit<ComponentProps<typeof Pressable>, 'children' | 'style' | 'onPress'> {
  value?: boolean
  onValueChange?: (value: boolean) => void
  disabled?: boolean
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

export function Checkbox({ value = false, onValueChange, disabled = false, children, style, ...rest }: CheckboxProps) {
  const [isSelected, setIsSelected] = useState(value)
  const [lastValue, setLastValue] = useState(value)
  if (value !== lastValue) {
    setLastValue(value)
    setIsSelected(value)
  }

  function toggle() {
    setIsSelected(!isSelected)
    onValueChange?.(!isSelected)
  }

  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      disabled={disabled}
      onPress={toggle}
      {...rest}
      style={({ pressed }) => [styles.row, focusRing, pressed && styles.pressed, disabled && styles.disabled, style]}
    >
      <View style={[styles.box, getCheckboxColors(isSelected, disabled)]}>
        <TouchArea width={CHECKBOX_SIZE - 2 * border} height={CHECKBOX_SIZE - 2 * border} />
        {isSelected && <CheckIcon />}
      </View>
      {children}
    </Pressable>
  )
}

const CheckIcon = () => (
  <Svg width={CHECKBOX_ICON_SIZE} height={CHECKBOX_ICON_SIZE} viewBox="0 0 16 16" fill="none">
    <Path
      d="M13.33 4L6 11.33L2.67 8"
      stroke={CHECKBOX_ICON_COLOR}
      strokeWidth="2"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: CHECKBOX_GAP },
  pressed: { opacity: 0.7 },
  disabled: { opacity: 0.5 },
  box: {
    width: CHECKBOX_SIZE,
    height: CHECKBOX_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: border,
    borderRadius: borderRadius.sm,
  },
})
