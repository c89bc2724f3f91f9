/*
 * Asks for the code sent to the phone or the e-mail address, with one screen for both. The hook
 * supplies the recipient, the field and the way back; the context tells how the check went and how
 * many attempts are left. The other values of the hook are spread onto the shared code screen, so
 * whatever is added there arrives here too.
 */
import { CodeScreen } from '@kuvo/feature-identity-verification'
import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { InfoCard } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { Trans, useTranslation } from 'react-i18next'
import { readablePhone } from '../../fields/readablePhone'
import { useAccountCreationContext } from '../journey/AccountCreationContext'
import { useSignUpCode } from './useSignUpCode'

export function AccountCreationOtpConfirmation() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'ac-otp-confirmation' })
  const { codeCheck, attemptsLeft } = useAccountCreationContext()
  const { isEmail, address, handleGoBack, ...field } = useSignUpCode()
  // The phone's back button must take the same way as the screen's own, which also stops the
  // polling and resets the check.
  useBackHandlerRemover(() => {
    handleGoBack()
    return true
  })

  return (
    <CodeScreen
      {...field}
      handleGoBack={handleGoBack}
      description={
        <Trans
          t={t}
          i18nKey={isEmail ? 'description-email' : 'description-phone'}
          values={{ address: isEmail ? address : readablePhone(address) }}
          components={[<Text.Interactive key="address" variant="large" color="interactive" intensity="700" />]}
        />
      }
      isChecking={codeCheck === 'checking'}
      error={codeCheck === 'wrong' ? t('form.otp.errors.wrong', { count: attemptsLeft }) : undefined}
    >
      {!isEmail && <Alert />}
    </CodeScreen>
  )
}

/** For whoever has forgotten that they are a customer. */
function Alert() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'ac-otp-confirmation' })
  return <InfoCard title={t('has-account')} description={t('has-account-text')} />
}
