import { CodeScreen, useCodeResending } from '@kuvo/feature-identity-verification'
import { EmailVerificationStatus } from '@kuvo/shared-bff-util-documents'
import { Text } from '@kuvo/ui-kit'
import { FeatureModuleEmailVerificationRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useState } from 'react'
import { Trans, useTranslation } from 'react-i18next'
import { useEmailVerificationContext } from '../flow/EmailVerificationContext'
import { useHandleExit } from '../flow/useHandleExit'
import { useAddress } from './useAddress'

const SECONDS_BETWEEN_CODES = 60
const { Expired, MaxAttemptsReached } = EmailVerificationStatus

export function ValidateEmailOtp() {
  const { t } = useTranslation('feature-module-email-verification', { keyPrefix: 'validate-email-otp' })
  const { startEmailVerificationProcess, validateEmail, isPending, error, status, setError } =
    useEmailVerificationContext()
  const { handleGoBack, handleExit } = useHandleExit()
  const navigation = useKuvoNavigation()
  const [code, setCode] = useState('')
  const address = useAddress()

  const resending = useCodeResending(() => {
    setCode('')
    return startEmailVerificationProcess()
  }, SECONDS_BETWEEN_CODES)
  const isCodeDead = status === Expired || status === MaxAttemptsReached

  async function submit(typed: string) {
    const answer = await validateEmail(typed)
    // What nobody could check may be right: it stays for another try.
    if (answer) setCode('')
    if (answer === MaxAttemptsReached) {
      navigation.navigate(FeatureModuleEmailVerificationRoutes.MAX_ATTEMPTS_EMAIL_VERIFICATION)
    }
  }

  return (
    <CodeScreen
      handleGoBack={handleGoBack}
      handleOnClose={handleExit}
      description={
        <Trans
          t={t}
          i18nKey={address ? 'description' : 'description-without-address'}
          values={{ address }}
          components={[<Text.Interactive key="address" variant="large" color="interactive" intensity="700" />]}
        />
      }
      code={code}
      setCode={(typed) => {
        setCode(typed)
        if (typed) setError(null)
      }}
      checkCode={submit}
      isChecking={isPending}
      error={error}
      resending={{ ...resending, canResend: resending.canResend || isCodeDead }}
      submitLabel={t('confirm')}
    />
  )
}
