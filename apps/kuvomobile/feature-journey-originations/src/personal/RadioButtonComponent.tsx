/*
 * Draws a pressable radio box that remembers for itself whether it is chosen, yet follows the
 * parent's selectedValue as soon as that changes. A press marks the box at once and then reports
 * its value to the parent.
 */
import { Touchable, type TouchableProps } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { useState } from 'react'
import { COLOR_SCHEMA } from './COLOR_SCHEMA'

interface RadioButtonComponentProps extends Omit<TouchableProps, 'onPress'> {
  value: string
  /** Whether it starts out chosen. */
  checked?: boolean
  selectedValue?: string
  onValueChange?: (value: string) => void
  variant?: keyof typeof COLOR_SCHEMA
}

/** One answer in a box of its own. */
export function RadioButtonComponent({
  children,
  disabled = false,
  value,
  checked = false,
  selectedValue,
  onValueChange,
  variant = 'primary',
  style,
  ...rest
}: RadioButtonComponentProps) {
  const styles = useStyles()
  const [isChosen, setIsChosen] = useState(checked || selectedValue === value)
  const [last, setLast] = useState({ value, selectedValue })
  // Sets state during render, so React renders again before a stale box is shown. The last pair
  // must be updated too, or the condition would stay true and the render would loop. Example: box
  // 'F' is chosen and selectedValue goes from 'F' to 'M'; the two differ, so the box is cleared.
  // From here on checked no longer counts.
  if (last.value !== value || last.selectedValue !== selectedValue) {
    setLast({ value, selectedValue })
    setIsChosen(selectedValue === value)
  }
  function choose() {
    // A chosen box can't be unchosen by a press, nor is its value reported again.
    if (isChosen) return
    setIsChosen(true)
    onValueChange?.(value)
  }
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      disabled={disabled}
      {...rest}
      onPress={choose}
      style={[styles.box, isChosen && styles[variant], style]}
    >
      {children}
    </Touchable>
  )
}

/**
 * A variant's name is also its style's key, so a new entry in COLOR_SCHEMA needs a style of the
 * same name here.
 */
const useStyles = makeStyles(({ color, size, ...theme }) => {
  const chosen = ({ border, background }: (typeof COLOR_SCHEMA)[keyof typeof COLOR_SCHEMA]) => ({
    borderWidth: size[2],
    borderColor: color.stroke[border.category][border.intensity],
    backgroundColor: color.background[background.category][background.intensity],
  })
  return {
    box: {
      flex: 1,
      minHeight: 56,
      alignItems: 'center',
      justifyContent: 'center',
      padding: theme.Spacing12,
      borderWidth: 1,
      borderRadius: theme.BorderRadiusRound12,
      borderColor: color.stroke.neutral.weak,
      backgroundColor: color.background.neutral.weakest,
    },
    primary: chosen(COLOR_SCHEMA.primary),
    secondary: chosen(COLOR_SCHEMA.secondary),
  }
})
