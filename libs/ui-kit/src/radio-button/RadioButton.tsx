import { borderRadius, colors, size, spacing } from '@kuvo/ui-theme'
import type { ComponentProps, ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { focusRing } from '../touch/focusRing'
import { TouchArea } from '../touch/TouchArea'

const border = 2

export interface RadioButtonProps<Value extends string | boolean>
  extends Omit<ComponentProps<typeof Pressable>, 'children' | 'style' | 'onPress'> {
  value: Value
  checked: boolean
  onValueChange?: (value: Value) => void
  disabled?: boolean
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

export function RadioButton<Value extends string | boolean>({
  value,
  checked,
  onValueChange,
  disabled = false,
  children,
  style,
  ...rest
}: RadioButtonProps<Value>) {
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={checked}
      disabled={disabled}
      onPress={() => onValueChange?.(value)}
      {...rest}
      style={[styles.row, focusRing, disabled && styles.disabled, style]}
    >
      {({ pressed }) => (
        <>
          <View style={[styles.mark, checked && styles.checked, pressed && styles.pressed]}>
            <TouchArea width={size[24] - 2 * border} height={size[24] - 2 * border} />
            {checked && <View style={styles.dot} />}
          </View>
          {children}
        </>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing[2] },
  disabled: { opacity: 0.5 },
  mark: {
    width: size[24],
    height: size[24],
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: border,
    borderRadius: borderRadius.full,
    borderColor: colors.neutral[400],
    backgroundColor: colors.system[50],
  },
  checked: { borderColor: colors.kuvo[700] },
  pressed: { backgroundColor: colors.kuvo[100] },
  dot: { width: 12, height: 12, borderRadius: borderRadius.full, backgroundColor: colors.kuvo[700] },
})
