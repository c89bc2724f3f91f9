import { valibotResolver } from '@hookform/resolvers/valibot'
import { ampli } from '@kuvo/data-access-analytics'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { AUTH_EVENTS, NationalIdLoginRoutes } from '@kuvo/feature-module-auth'
import { Layout } from '@kuvo/ui-components'
import { Form } from '@kuvo/ui-components-mobile'
import { Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { AccountCreationRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useForm, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { FlOW_INFO } from '../../analytics'
import { PasswordField } from '../../fields/PasswordField'
import { useNationalIdLoginContext } from '../../login/NationalIdLoginContext'
import { PasswordError } from './PasswordError'
import { PasswordRequirement } from './PasswordRequirement'
import { getPasswordRequirements } from './passwordRequirements'
import { defaultValues, schema } from './schema'

const requirementTexts = {
  minLength: 'form.requirements.min-length',
  hasLowerCase: 'form.requirements.lower-case',
  hasUpperCase: 'form.requirements.upper-case',
  hasNumber: 'form.requirements.number',
  hasSymbol: 'form.requirements.symbol',
} as const

/** For whoever has logged in without a password, and for new customers: the screen that follows sends it. */
export function CreatePassword() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'create-password' })
  const navigation = useKuvoNavigation()
  const { creatingPasswordOnLogin, setPassword } = useNationalIdLoginContext()
  const { control, formState, handleSubmit } = useForm({
    defaultValues,
    resolver: valibotResolver(schema(t)),
  })
  const requirements = getPasswordRequirements(useWatch({ control, name: 'password' }))
  const isTooWeak = formState.errors.password !== undefined && !Object.values(requirements).every(Boolean)
  const styles = useStyles()

  const onSubmit = handleSubmit(({ password }) => {
    setPassword(password)
    ampli.selectCreatePasswordContinue({
      screenName: NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_CREATE_PASSWORD,
      flow: creatingPasswordOnLogin ? FlOW_INFO.LOGIN : FlOW_INFO.REGISTER,
    })
    if (creatingPasswordOnLogin) {
      AppSessionMonitor.track(AUTH_EVENTS.CREATING_PASSWORD_ON_LOGIN)
      navigation.navigate(NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_UPDATING_ACCOUNT_LOADER)
    } else {
      AppSessionMonitor.track(AUTH_EVENTS.CREATING_PASSWORD_ON_ACCOUNT_CREATION)
      navigation.navigate(AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_LOADER)
    }
  })

  return (
    <Layout
      title={t('title')}
      description={t('description')}
      handleGoBack={navigation.goBack}
      footer={
        <Button.Primary isFullWidth onPress={() => onSubmit()}>
          {t(creatingPasswordOnLogin ? 'actions.submit' : 'actions.create-account')}
        </Button.Primary>
      }
    >
      <Form.Root style={styles.form}>
        <PasswordField control={control} name="password" placeholder={t('form.password.placeholder')} autoFocus />
        <PasswordField
          control={control}
          name="confirmPassword"
          placeholder={t('form.confirm-password.placeholder')}
          returnKeyType="done"
          onSubmitEditing={() => onSubmit()}
        />
        <View style={styles.requirements}>
          {Object.entries(requirementTexts).map(([name, text]) => (
            <View key={name} style={name === 'minLength' ? styles.wide : styles.half}>
              <PasswordRequirement isValid={requirements[name as keyof typeof requirements]} text={t(text)} />
            </View>
          ))}
        </View>
        {isTooWeak && <PasswordError />}
      </Form.Root>
    </Layout>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  form: { gap: theme.Spacing12 },
  requirements: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: theme.Spacing8,
    padding: theme.Spacing16,
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.lg,
    backgroundColor: colors.neutral[50],
  },
  wide: { width: '100%' },
  half: { flexGrow: 1, flexBasis: 128 },
}))
