import { FormScreen } from '@kuvo/feature-identity-verification'
import { AuthModuleHooks } from '@kuvo/feature-module-auth'
import { EmailVerificationStatus } from '@kuvo/shared-bff-util-documents'
import { Button, CodeInput, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureModuleEmailVerificationRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useState } from 'react'
import { Trans, useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useEmailVerificationContext } from '../flow/EmailVerificationContext'
import { useHandleExit } from '../flow/useHandleExit'
import { ResendCode } from './ResendCode'
import { useAddress } from './useAddress'

const CODE_LENGTH = 6
const SECONDS_BETWEEN_CODES = 60
const { Expired, MaxAttemptsReached } = EmailVerificationStatus

export function ValidateEmailOtp() {
  const { t } = useTranslation('feature-module-email-verification', { keyPrefix: 'validate-email-otp' })
  const { startEmailVerificationProcess, validateEmail, isPending, error, status, setError } =
    useEmailVerificationContext()
  const { handleGoBack, handleExit } = useHandleExit()
  const navigation = useKuvoNavigation()
  const { timer, done, restart } = AuthModuleHooks.useTimer(SECONDS_BETWEEN_CODES)
  const [code, setCode] = useState('')
  const address = useAddress()
  const styles = useStyles()
  const isCodeDead = status === Expired || status === MaxAttemptsReached

  async function submit(typed: string) {
    if (isPending) return
    const answer = await validateEmail(typed)
    // What nobody could check may be right: it stays for another try.
    if (answer) setCode('')
    if (answer === MaxAttemptsReached) {
      navigation.navigate(FeatureModuleEmailVerificationRoutes.MAX_ATTEMPTS_EMAIL_VERIFICATION)
    }
  }

  async function sendAnother() {
    setCode('')
    if (await startEmailVerificationProcess()) restart()
  }

  return (
    <FormScreen
      onBack={handleGoBack}
      onClose={handleExit}
      footer={
        <View style={styles.actions}>
          <Button.Primary
            isFullWidth
            isLoading={isPending}
            disabled={code.length < CODE_LENGTH}
            onPress={() => submit(code)}
          >
            {t('confirm')}
          </Button.Primary>
          <ResendCode secondsToWait={done || isCodeDead ? 0 : timer} isDisabled={isPending} onResend={sendAnother} />
        </View>
      }
    >
      <View style={styles.heading}>
        <Text.Title variant="screen" role="heading">
          {t('title')}
        </Text.Title>
        <Text.Body variant="large" intensity="weak">
          <Trans
            t={t}
            i18nKey={address ? 'description' : 'description-without-address'}
            values={{ address }}
            components={[<Text.Interactive key="address" variant="large" intensity="strong" />]}
          />
        </Text.Body>
      </View>
      <CodeInput
        autoFocus
        label={t('code')}
        length={CODE_LENGTH}
        value={code}
        onChange={(typed) => {
          if (isPending) return
          setCode(typed)
          if (typed) setError(null)
        }}
        onComplete={submit}
        error={error}
      />
    </FormScreen>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  heading: { gap: spacing[4], marginBottom: spacing[8] },
  actions: { gap: spacing[2], paddingHorizontal: spacing[6] },
}))
