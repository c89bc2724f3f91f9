import { Form } from '@kuvo/ui-components-mobile'
import { Button, IconName, Input } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FormHeading } from '../../layout/FormHeading'
import { Layout } from '../../layout/Layout'
import { useNationalIdLoginContext } from '../NationalIdLoginContext'
import { useNationalIdLogin } from '../useNationalIdLogin'
import { useResetUserPassword } from './useResetUserPassword'

export function PasswordInput() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'password-input' })
  const { nationalIdInfo, loginWithPassword, isLoading } = useNationalIdLoginContext()
  const { handleOnClose } = useNationalIdLogin()
  const { handleResetPassword, isResetting } = useResetUserPassword()
  const [password, setPassword] = useState('')
  const [error, setError] = useState('')
  const [isShown, setIsShown] = useState(false)
  const styles = useStyles()

  async function submit() {
    if (isLoading) return
    if (!password) return setError(t('form.password.errors.empty'))
    const { message } = await loginWithPassword({ username: nationalIdInfo?.nationalIdNumber ?? '', password })
    setError(message)
  }

  return (
    <Layout
      handleOnClose={handleOnClose}
      footer={
        <>
          <Button.Primary isFullWidth isLoading={isLoading} onPress={submit}>
            {t('actions.submit')}
          </Button.Primary>
          <Button.Ghost isFullWidth isLoading={isResetting} disabled={isLoading} onPress={handleResetPassword}>
            {t('actions.forgot-password')}
          </Button.Ghost>
        </>
      }
    >
      <FormHeading title={t('title')} description={t('description')} />
      <Form.Root style={styles.form}>
        <Input
          placeholder={t('form.password.placeholder')}
          autoFocus
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="current-password"
          returnKeyType="go"
          secureTextEntry={!isShown}
          value={password}
          onChangeText={(text) => {
            setPassword(text)
            setError('')
          }}
          onSubmitEditing={submit}
          status={error ? 'error' : undefined}
          helper={error}
          rightIcon={isShown ? IconName.EyeClosed : IconName.Eye}
          onRightIconPress={() => setIsShown(!isShown)}
        />
      </Form.Root>
    </Layout>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({ form: { paddingTop: spacing[8] } }))
