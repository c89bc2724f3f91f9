/*
 * Lays out a pressable row with the mark first and its label after it, so that a press on either
 * counts. The row holds no checked state: it shows `isChecked` and calls `onPress`, and the parent
 * has to change the value.
 */
import type { ComponentProps, ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { pressBySpace } from './pressByKeyboard'
import { TouchArea } from './TouchArea'

/**
 * `onPress` is left out here so that `MarkedRowProps` can require it, without an event.
 */
export interface ChoiceRowProps
  extends Omit<ComponentProps<typeof Pressable>, 'children' | 'style' | 'disabled' | 'onPress'> {
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  /** What labels the mark. */
  children?: ReactNode
}

interface MarkedRowProps extends ChoiceRowProps {
  /** The box or the dot. */
  mark: ReactNode
  isChecked: boolean
  onPress: () => void
}

/** The row of a checkbox or a radio button. */
export function ChoiceRow({ mark, isChecked, style, children, ...rest }: MarkedRowProps) {
  // The caller's `style` comes after the pressed look, so an opacity given there also replaces the
  // dimming.
  return (
    <Pressable
      aria-checked={isChecked}
      {...pressBySpace}
      {...rest}
      style={({ pressed }) => [styles.row, pressed && styles.pressed, style]}
    >
      <TouchArea />
      {mark}
      {children}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  pressed: { opacity: 0.7 },
})
