import { byTouchAlone } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps, ReactNode } from 'react'
import { Pressable } from 'react-native'

interface CheckboxContainerProps extends Omit<ComponentProps<typeof Pressable>, 'style' | 'children'> {
  isSelected: boolean
  isPressed?: boolean
  children?: ReactNode
}

/** The card around an option: a press beside the mark counts too. Screen readers and the keyboard find the mark itself. */
export function CheckboxContainer({ isSelected, isPressed = false, disabled, ...rest }: CheckboxContainerProps) {
  const styles = useStyles()
  return (
    <Pressable
      {...byTouchAlone}
      disabled={disabled}
      {...rest}
      style={[styles.card, isSelected && styles.selected, isPressed && styles.pressed, disabled && styles.disabled]}
    />
  )
}

const useStyles = makeStyles((theme) => ({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    minHeight: 64,
    gap: theme.Spacing8,
    paddingHorizontal: theme.Spacing16,
    paddingVertical: theme.Spacing12,
    borderWidth: 2,
    borderRadius: 16,
    borderColor: theme.ColorBorderBaseWeak,
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
  selected: { borderColor: theme.ColorBorderPrimaryDefault, backgroundColor: theme.ColorBackgroundPrimaryWeaker },
  pressed: { opacity: 0.7 },
  disabled: { opacity: 0.5 },
}))
