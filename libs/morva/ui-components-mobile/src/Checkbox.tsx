import { makeStyles, TouchArea } from '@kuvo/ui-theme'
import { type ComponentProps, type ReactNode, useState } from 'react'
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native'
import { Icon } from './Icon'

export const iconSizeByCheckboxSize = { md: 16 }
export const iconColorByCheckboxColor = { interactive: 'contrast' } as const

interface CheckboxProps extends Omit<ComponentProps<typeof Pressable>, 'children' | 'style' | 'disabled'> {
  value?: boolean
  onValueChange?: (value: boolean) => void
  disabled?: boolean
  size?: keyof typeof iconSizeByCheckboxSize
  colorScheme?: keyof typeof iconColorByCheckboxColor
  style?: StyleProp<ViewStyle>
  /** The label beside the box. */
  children?: ReactNode
}

/** Shows a press at once; a later change of `value` wins. */
export function Checkbox({
  value = false,
  onValueChange,
  disabled = false,
  size = 'md',
  colorScheme = 'interactive',
  style,
  children,
  ...rest
}: CheckboxProps) {
  const styles = useStyles()
  const [given, setGiven] = useState(value)
  const [isChecked, setIsChecked] = useState(value)
  if (given !== value) {
    setGiven(value)
    setIsChecked(value)
  }
  const toggle = () => {
    setIsChecked(!isChecked)
    onValueChange?.(!isChecked)
  }
  return (
    <Pressable
      role="checkbox"
      aria-checked={isChecked}
      {...rest}
      disabled={disabled}
      onPress={toggle}
      style={[styles.row, style]}
    >
      <TouchArea />
      <View style={[styles.box, isChecked && styles.checked, disabled && styles.disabled]}>
        {isChecked && (
          <Icon
            name="check-sm"
            size={iconSizeByCheckboxSize[size]}
            color={iconColorByCheckboxColor[colorScheme]}
            style={styles.tick}
          />
        )}
      </View>
      {children}
    </Pressable>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing[8] },
  box: {
    width: theme.size[24],
    height: theme.size[24],
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: theme.border.radius.round[4],
    borderColor: theme.color.background.neutral.stronger,
  },
  checked: {
    borderColor: theme.color.background.interactive.default,
    backgroundColor: theme.color.background.interactive.default,
  },
  disabled: { opacity: 0.7 },
  // The glyph is small on its canvas.
  tick: { transform: [{ scale: 1.5 }] },
}))
