import { ChoiceRow, type ChoiceRowProps, useToggled } from '@kuvo/ui-primitives'
import { borderRadius, colors, size, spacing } from '@kuvo/ui-theme'
import { StyleSheet, View } from 'react-native'
import { Path, Svg } from 'react-native-svg'

export const CHECKBOX_SIZE = size[24]
export const CHECKBOX_ICON_SIZE = size[16]
export const CHECKBOX_GAP = spacing[2]
export const CHECKBOX_ICON_COLOR = colors.neutral[50]

/** A disabled box keeps its colours; the row fades as a whole. */
export function getCheckboxColors(selected: boolean, _disabled?: boolean) {
  return selected
    ? { backgroundColor: colors.kuvo[700], borderColor: colors.kuvo[700] }
    : { backgroundColor: 'transparent', borderColor: colors.neutral[400] }
}

export interface CheckboxProps extends ChoiceRowProps {
  value?: boolean
  onValueChange?: (value: boolean) => void
}

export function Checkbox({ value = false, onValueChange, disabled = false, style, ...rest }: CheckboxProps) {
  const [isSelected, toggle] = useToggled(value, onValueChange)
  return (
    <ChoiceRow
      accessibilityRole="checkbox"
      isChecked={isSelected}
      mark={<View style={[styles.box, getCheckboxColors(isSelected, disabled)]}>{isSelected && <CheckIcon />}</View>}
      {...rest}
      disabled={disabled}
      onPress={toggle}
      style={[styles.row, disabled && styles.disabled, style]}
    />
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
  row: { gap: CHECKBOX_GAP },
  disabled: { opacity: 0.5 },
  box: {
    width: CHECKBOX_SIZE,
    height: CHECKBOX_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: borderRadius.sm,
  },
})
