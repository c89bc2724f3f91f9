import { Form } from '@kuvo/ui-components-mobile'
import { Icon, IconName, Input, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form'
import { View } from 'react-native'

interface NumberFieldProps<Values extends FieldValues>
  extends Pick<
    ComponentProps<typeof Input>,
    'autoComplete' | 'autoFocus' | 'onSubmitEditing' | 'placeholder' | 'testID'
  > {
  control: Control<Values>
  name: FieldPath<Values>
  /** Stands before the number: the country’s code, or the kind of document. */
  prefix: string
  prefixLabel: string
  label: string
  hint?: string
  /** For a schema whose rules have no words of their own. */
  error?: string
  /** What stays of a text that was typed or pasted. */
  clean?: (text: string) => string
}

/** No number of a phone or a card has more. */
const MAX_DIGITS = 10
export const digitsOf = (text: string) => text.replace(/\D/g, '').slice(0, MAX_DIGITS)

/** A number with what stands before it; below, what is wrong or good to know. */
export function NumberField<Values extends FieldValues>({
  control,
  name,
  prefix,
  prefixLabel,
  label,
  hint,
  error,
  clean = digitsOf,
  ...rest
}: NumberFieldProps<Values>) {
  const { field, fieldState } = useController({ control, name })
  const { ref, value, onChange, onBlur } = field
  const styles = useStyles()
  const message = fieldState.error && (error ?? fieldState.error.message)
  return (
    <Form.FormItem>
      <View style={styles.row}>
        <View accessible accessibilityLabel={prefixLabel} style={styles.prefix}>
          <Text.Body variant="large" intensity="strong">
            {prefix}
          </Text.Body>
        </View>
        <View style={styles.number}>
          <Input
            ref={ref}
            accessibilityLabel={label}
            autoCapitalize="none"
            autoCorrect={false}
            inputMode="numeric"
            returnKeyType="done"
            value={value}
            onChangeText={(text) => onChange(clean(text))}
            onBlur={onBlur}
            status={message ? 'error' : undefined}
            rightIcon={value ? IconName.Error : undefined}
            onRightIconPress={() => onChange('')}
            {...rest}
          />
        </View>
      </View>
      {message ? (
        <Form.FormMessage>{message}</Form.FormMessage>
      ) : hint ? (
        <View style={styles.hint}>
          <Icon name={IconName.Lock} size={16} intensity="weak" />
          <Text.Body intensity="weak">{hint}</Text.Body>
        </View>
      ) : null}
    </Form.FormItem>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
  prefix: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 76,
    height: 50,
    borderWidth: 1,
    borderColor: colors.neutral[300],
    borderRadius: borderRadius.lg,
    backgroundColor: colors.neutral[50],
  },
  number: { flex: 1 },
  hint: { flexDirection: 'row', gap: theme.Spacing8, marginTop: theme.Spacing8 },
}))
