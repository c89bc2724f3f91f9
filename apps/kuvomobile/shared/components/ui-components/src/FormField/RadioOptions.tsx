import { RadioButton, Text } from '@kuvo/ui-kit'
import { useFieldLooks } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface RadioOption<Value> {
  value: Value
  label: string
  /** In place of the label, for more than a word. */
  children?: ReactNode
}

interface RadioOptionsProps<Value extends string | boolean> {
  options: readonly RadioOption<Value>[]
  value?: Value | null
  onValueChange: (value: Value) => void
  /** Without boxes, for short answers. */
  isPlain?: boolean
  disabled?: boolean
  status?: 'error' | null
  accessibilityLabel: string
  accessibilityHint?: string
}

/** One answer out of a few, all of them in sight. */
export function RadioOptions<Value extends string | boolean>({
  options,
  value,
  onValueChange,
  isPlain = false,
  disabled,
  status,
  accessibilityLabel,
  accessibilityHint,
}: RadioOptionsProps<Value>) {
  const looks = useFieldLooks()
  const styles = useStyles()
  return (
    <View
      accessibilityRole="radiogroup"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      style={styles.options}
    >
      {options.map((option) => {
        const isChosen = option.value === value
        return (
          <RadioButton
            key={String(option.value)}
            value={option.value}
            checked={isChosen}
            disabled={disabled}
            onValueChange={isChosen ? undefined : onValueChange}
            accessibilityLabel={option.label}
            style={!isPlain && [styles.box, looks[isChosen ? 'focused' : (status ?? 'active')]]}
          >
            {option.children ?? (
              <Text.Body variant="large" style={styles.label}>
                {option.label}
              </Text.Body>
            )}
          </RadioButton>
        )
      })}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.Spacing16 },
  box: {
    flexGrow: 1,
    // Two in a row, on small phones too.
    flexBasis: 132,
    minHeight: 64,
    paddingHorizontal: theme.Spacing12,
    paddingVertical: theme.Spacing8,
    borderWidth: 1,
    borderRadius: theme.BorderRadiusRound12,
  },
  label: { flexShrink: 1 },
}))
