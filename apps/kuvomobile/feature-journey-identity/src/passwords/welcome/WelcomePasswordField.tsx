import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { PasswordField } from '../create/PasswordField'
import { useWelcomePasswordInputContext } from './WelcomePasswordInputContext'

export function WelcomePasswordField() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'welcome-password-input' })
  const { form, biometrics, isResetting, handleLogin, handleForgotPassword } = useWelcomePasswordInputContext()
  const { password: error } = form.formState.errors
  const styles = useStyles()
  return (
    <View style={styles.box}>
      <PasswordField
        control={form.control}
        name="password"
        placeholder={t('form.password.placeholder')}
        autoComplete="current-password"
        // The phone’s own prompt comes first.
        autoFocus={!biometrics.isEnabled}
        returnKeyType="go"
        onSubmitEditing={() => handleLogin()}
        helper={error && (error.message || t('form.password.errors.empty'))}
      />
      <Text.Interactive
        role="link"
        color="interactive"
        intensity="700"
        aria-disabled={isResetting}
        onPress={isResetting ? undefined : handleForgotPassword}
        style={styles.forgotten}
      >
        {t('actions.forgot-password')}
      </Text.Interactive>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  box: { gap: spacing[3] },
  forgotten: { alignSelf: 'flex-start', paddingVertical: spacing[3], textDecorationLine: 'underline' },
}))
