import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { CodeInput, Loader, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Trans, useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { FormHeading } from '../../layout/FormHeading'
import { Layout } from '../../layout/Layout'
import { ResendCode } from '../../login/otp/ResendCode'
import { useAccountCreationContext } from '../journey/AccountCreationContext'
import { Alert } from './Alert'
import { readablePhone } from './readablePhone'
import { useSignUpCode } from './useSignUpCode'

export function AccountCreationOtpConfirmation() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'ac-otp-confirmation' })
  const { isLoading, codeCheck, attemptsLeft } = useAccountCreationContext()
  const { isEmail, address, code, setCode, checkCode, handleGoBack, ...resend } = useSignUpCode()
  const styles = useStyles()
  useBackHandlerRemover(() => {
    handleGoBack()
    return true
  })

  const description = (
    <Trans
      t={t}
      i18nKey={isEmail ? 'description-email' : 'description-phone'}
      values={{ address: isEmail ? address : readablePhone(address) }}
      components={[<Text.Interactive key="address" variant="large" color="interactive" intensity="700" />]}
    />
  )
  return (
    <Layout
      handleGoBack={handleGoBack}
      footer={
        <ResendCode
          secondsToWait={resend.secondsToNextCode}
          canResend={resend.canResend}
          isSending={resend.isSending}
          onResend={resend.handleResendCode}
        />
      }
    >
      <FormHeading title={t('title')} description={description} />
      <View style={styles.code}>
        <CodeInput
          label={t('form.otp.label')}
          autoFocus
          value={code}
          onChange={(typed) => !isLoading && setCode(typed)}
          onComplete={(typed) => !isLoading && void checkCode(typed)}
          error={codeCheck === 'wrong' ? t('form.otp.errors.wrong', { count: attemptsLeft }) : undefined}
        />
        {codeCheck === 'checking' && (
          <View style={styles.checking}>
            <Loader size="sm" />
            <Text.Body intensity="weak">{t('form.otp.checking')}</Text.Body>
          </View>
        )}
        {!isEmail && codeCheck !== 'checking' && <Alert />}
      </View>
    </Layout>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  code: { gap: spacing[4], marginTop: spacing[8] },
  checking: { flexDirection: 'row', alignItems: 'center', gap: spacing[2] },
}))
