/*
 * Draws a square mark in a `ChoiceRow` that follows both the user and the caller. `useToggled`
 * holds the state on show: a press flips it at once and reports the new value, and a later `value`
 * from the caller takes over. The same `isChecked` goes to the row and to the mark, so the two
 * can't disagree.
 */
import { ChoiceRow, type ChoiceRowProps, useToggled } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { Icon } from './Icon'

/**
 * Its keys are the legal values of `size`, as those of the next table are for `colorScheme`.
 */
export const iconSizeByCheckboxSize = { md: 16 }
export const iconColorByCheckboxColor = { interactive: 'contrast' } as const

interface CheckboxProps extends ChoiceRowProps {
  value?: boolean
  onValueChange?: (value: boolean) => void
  size?: keyof typeof iconSizeByCheckboxSize
  colorScheme?: keyof typeof iconColorByCheckboxColor
}

export function Checkbox({
  value = false,
  onValueChange,
  size = 'md',
  colorScheme = 'interactive',
  ...rest
}: CheckboxProps) {
  const styles = useStyles()
  const [isChecked, toggle] = useToggled(value, onValueChange)
  // `onPress` comes after `rest`, so no prop can displace the toggle. `disabled` stays in `rest`
  // because the row needs it as well as the mark.
  return (
    <ChoiceRow
      accessibilityRole="checkbox"
      isChecked={isChecked}
      mark={
        <View style={[styles.box, isChecked && styles.checked, rest.disabled && styles.disabled]}>
          {isChecked && (
            <Icon
              name="check-sm"
              accessibilityLabel={undefined}
              size={iconSizeByCheckboxSize[size]}
              color={iconColorByCheckboxColor[colorScheme]}
              style={styles.tick}
            />
          )}
        </View>
      }
      {...rest}
      onPress={toggle}
    />
  )
}

/**
 * `checked` changes colours only; the border keeps its width of 2, so ticking doesn't resize the
 * box.
 */
const useStyles = makeStyles((theme) => ({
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
