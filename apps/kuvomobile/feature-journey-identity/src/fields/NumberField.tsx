import { FormField, type FormFieldProps } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { type FieldPath, type FieldValues, useController } from 'react-hook-form'
import { View } from 'react-native'

interface NumberFieldProps<Values extends FieldValues>
  extends Omit<FormFieldProps<Values, FieldPath<Values>>, 'children' | 'start'> {
  /** Stands before the number: the country’s code, or the kind of document. */
  prefix: string
  prefixLabel: string
  /** What stays of a text that was typed or pasted. */
  clean?: (text: string) => string
}

/** No number of a phone or a card has more. */
const MAX_DIGITS = 10
export const digitsOf = (text: string) => text.replace(/\D/g, '').slice(0, MAX_DIGITS)

/** A number with what stands before it; below, what is wrong or good to know. */
export function NumberField<Values extends FieldValues>({
  prefix,
  prefixLabel,
  hint,
  error,
  clean = digitsOf,
  ...rest
}: NumberFieldProps<Values>) {
  const { field, fieldState } = useController({ control: rest.control, name: rest.name })
  const styles = useStyles()
  return (
    <View>
      <FormField
        isLabelHidden
        error={fieldState.error && (error ?? fieldState.error.message)}
        start={
          <View accessible accessibilityLabel={prefixLabel} style={styles.prefix}>
            <Text.Body variant="large" intensity="strong">
              {prefix}
            </Text.Body>
          </View>
        }
        autoCapitalize="none"
        autoCorrect={false}
        inputMode="numeric"
        returnKeyType="done"
        onChangeText={(text) => field.onChange(clean(text))}
        rightIcon={field.value ? IconName.Error : undefined}
        onRightIconPress={() => field.onChange('')}
        {...rest}
      />
      {hint && !fieldState.error ? (
        <View style={styles.hint}>
          <Icon name={IconName.Lock} size={16} intensity="weak" />
          <Text.Body intensity="weak">{hint}</Text.Body>
        </View>
      ) : null}
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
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
  hint: { flexDirection: 'row', gap: theme.Spacing8, marginTop: theme.Spacing16 },
}))
