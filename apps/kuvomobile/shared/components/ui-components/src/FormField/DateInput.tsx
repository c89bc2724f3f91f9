import { Input } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { type ComponentRef, type Ref, useImperativeHandle, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { type TextInput, View } from 'react-native'
import type { TextKeys } from './FormField'

/** As `isValidDate` reads it. */
type DateParts = { day: string; month: string; year: string }

interface DateInputProps extends Partial<TextKeys> {
  ref?: Ref<{ focus: () => void }>
  value?: DateParts
  onValueChange: (value: DateParts) => void
  onBlur?: () => void
  status?: 'error' | null
  accessibilityLabel: string
  accessibilityHint?: string
}

const parts = [
  { name: 'day', length: 2, highest: 31 },
  { name: 'month', length: 2, highest: 12 },
  { name: 'year', length: 4, highest: 9999 },
] as const
const nothing: DateParts = { day: '', month: '', year: '' }

/** Day, month and year, each in its own field: a date that one knows by heart is typed faster than it is found. */
export function DateInput({
  ref,
  value = nothing,
  onValueChange,
  onBlur,
  status,
  accessibilityLabel,
  accessibilityHint,
  ...keys
}: DateInputProps) {
  const { t } = useTranslation('ui-components', { keyPrefix: 'date' })
  const styles = useStyles()
  const inputs = useRef<(ComponentRef<typeof TextInput> | null)[]>([])
  const missing = parts.findIndex(({ name }) => !value[name])
  useImperativeHandle(ref, () => ({ focus: () => inputs.current[Math.max(missing, 0)]?.focus() }), [missing])

  return (
    <View style={styles.row}>
      {parts.map(({ name, length, highest }, index) => {
        const isLast = index === parts.length - 1
        const goOn = () => inputs.current[index + 1]?.focus()
        return (
          <View key={name} style={isLast ? styles.year : styles.part}>
            <Input
              ref={(input) => {
                inputs.current[index] = input
              }}
              accessibilityLabel={`${accessibilityLabel}, ${t(`${name}.label`)}`}
              accessibilityHint={accessibilityHint}
              placeholder={t(`${name}.placeholder`)}
              status={missing < 0 || !value[name] ? status : null}
              keyboardType="number-pad"
              selectTextOnFocus
              maxLength={length}
              value={value[name]}
              onChangeText={(text) => {
                const digits = text.replace(/\D/g, '')
                onValueChange({ ...value, [name]: digits })
                // No day has another digit after a 4, nor a month after a 2.
                const isComplete = digits.length === length || Number(digits) * 10 > highest
                if (!isLast && digits.length > value[name].length && isComplete) goOn()
              }}
              onKeyPress={({ nativeEvent: { key } }) => {
                if (key === 'Backspace' && !value[name]) inputs.current[index - 1]?.focus()
              }}
              {...keys}
              {...(isLast ? { onBlur } : { returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: goOn })}
            />
          </View>
        )
      })}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', gap: theme.Spacing12 },
  part: { flex: 2 },
  year: { flex: 3 },
}))
