import { valibotResolver } from '@hookform/resolvers/valibot'
import { Form } from '@kuvo/ui-components-mobile'
import { Button, Icon, IconName, Input, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Controller, useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { FormHeading } from '../../layout/FormHeading'
import { Layout } from '../../layout/Layout'
import { useNationalIdLogin } from '../useNationalIdLogin'
import { useSupport } from '../useSupport'
import { defaultValues, nationalIdSchema } from './nationalIdSchema'
import { useSubmitNationalId } from './useSubmitNationalId'

/** The digits of a number that may have been pasted with its points. */
const toNumber = (text: string) => text.replace(/\D/g, '').slice(0, 10)

export function NationalIdInput() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'national-id-input' })
  const { handleOnClose } = useNationalIdLogin()
  const { handleContactSupport } = useSupport()
  const { control, formState, handleSubmit, resetField, setFocus } = useForm({
    defaultValues,
    resolver: valibotResolver(nationalIdSchema),
  })
  const { submit, isLoading } = useSubmitNationalId()
  const styles = useStyles()
  const error = formState.errors.idNumber && t('form.id-number.error')
  const onSubmit = handleSubmit(submit)

  return (
    <Layout
      handleOnClose={handleOnClose}
      handleHelp={handleContactSupport}
      footer={
        <Button.Primary isFullWidth isLoading={isLoading} onPress={() => onSubmit()}>
          {t('actions.continue')}
        </Button.Primary>
      }
    >
      <FormHeading title={t('title')} description={t('description')} />
      <Form.Root style={styles.form}>
        <View style={styles.row}>
          <View style={styles.type} accessibilityLabel={t('form.id-type.label')} accessible>
            <Text.Body variant="large" intensity="strong">
              {defaultValues.idType}
            </Text.Body>
          </View>
          <Controller
            control={control}
            name="idNumber"
            render={({ field: { value, onChange, onBlur, ref } }) => (
              <View style={styles.number}>
                <Input
                  ref={ref}
                  testID="national-id-input"
                  accessibilityLabel={t('form.id-number.label')}
                  placeholder={t('form.id-number.placeholder')}
                  autoFocus
                  autoCapitalize="none"
                  autoCorrect={false}
                  autoComplete="off"
                  inputMode="numeric"
                  returnKeyType="done"
                  value={value}
                  onChangeText={(text) => onChange(toNumber(text))}
                  onBlur={onBlur}
                  onSubmitEditing={() => onSubmit()}
                  status={error ? 'error' : undefined}
                  rightIcon={value ? IconName.Error : undefined}
                  onRightIconPress={() => {
                    resetField('idNumber')
                    setFocus('idNumber')
                  }}
                />
              </View>
            )}
          />
        </View>
        {error ? (
          <Form.FormMessage>{error}</Form.FormMessage>
        ) : (
          <View style={styles.hint}>
            <Icon name={IconName.Lock} size={16} intensity="weak" />
            <Text.Body intensity="weak">{t('form.id-number.hint')}</Text.Body>
          </View>
        )}
      </Form.Root>
    </Layout>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, spacing } }) => ({
  form: { gap: spacing[4], paddingVertical: spacing[8] },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing[2] },
  type: {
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
  hint: { flexDirection: 'row', alignItems: 'center', gap: spacing[2] },
}))
