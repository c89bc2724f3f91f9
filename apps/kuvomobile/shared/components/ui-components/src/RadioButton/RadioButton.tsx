/*
 * Adapts the kit's radio button to a boolean, a text label and a plain press callback.
 */
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { RadioButton as Radio } from '@kuvo/ui-kit'
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

interface RadioButtonProps
  extends Omit<ComponentProps<typeof Radio>, 'value' | 'checked' | 'onValueChange' | 'children'> {
  value: boolean
  label: string
  onPress: () => void
}

/**
 * The boolean fills both `value` and `checked`. The new value is dropped on a change, so the owner
 * decides what a press means.
 */
export const RadioButton = ({ value, label, onPress, ...rest }: RadioButtonProps) => (
  <Radio {...rest} value={value} checked={value} onValueChange={() => onPress()}>
    <Typography variant="BodySmDefault" color="ColorTextBaseStrong" style={styles.label}>
      {label}
    </Typography>
  </Radio>
)

/**
 * Lets a long label shrink and wrap beside the circle instead of running out of the row.
 */
const styles = StyleSheet.create({ label: { flexShrink: 1 } })
