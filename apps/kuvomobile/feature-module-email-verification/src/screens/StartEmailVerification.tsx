/*
 * Opens the flow: it tells the person where the code will go and sends it on request. A press runs
 * the provider's start step, and its outcome decides what follows, the code screen after a success
 * or an error banner above the button after a failure. There are two other ways on: closing gives
 * up, and a second button leads to support for someone whose address is not the right one.
 */
import { MessageScreen } from '@kuvo/ui-components'
import { SceneLetter } from '@kuvo/ui-icons'
import { Banner, Button, Text } from '@kuvo/ui-kit'
import { FeatureModuleEmailVerificationRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { Trans, useTranslation } from 'react-i18next'
import { useEmailVerificationContext } from '../flow/EmailVerificationContext'
import { useHandleExit } from '../flow/useHandleExit'
import { useAddress } from './useAddress'

export function StartEmailVerification() {
  const { t } = useTranslation('feature-module-email-verification', { keyPrefix: 'start-email-verification' })
  const { startEmailVerificationProcess, isPending, error } = useEmailVerificationContext()
  const { handleExit } = useHandleExit()
  const navigation = useKuvoNavigation()
  // Without an address the description falls back to a text that names none. With one, Trans puts
  // it into the sentence, and the only entry of its components list styles the part that the
  // translation marks with index 0.
  const address = useAddress()

  // Moves on only when a code went out. A failure is not thrown but answered with false, and by
  // then its message is already set as the context's error.
  async function sendCode() {
    if (await startEmailVerificationProcess())
      navigation.navigate(FeatureModuleEmailVerificationRoutes.VALIDATE_EMAIL_OTP)
  }

  return (
    <MessageScreen
      handleOnClose={handleExit}
      Scene={SceneLetter}
      title={t('title')}
      description={
        address ? (
          <Trans
            t={t}
            i18nKey="description"
            values={{ address }}
            components={[<Text.Interactive key="address" variant="large" intensity="strong" />]}
          />
        ) : (
          t('description-without-address')
        )
      }
      actions={
        <>
          {error && <Banner type="danger" title={error} />}
          <Button.Primary isFullWidth isLoading={isPending} onPress={sendCode}>
            {t('send-code')}
          </Button.Primary>
          <Button.Ghost
            isFullWidth
            onPress={() => navigation.navigate(FeatureModuleEmailVerificationRoutes.CONTACT_SUPPORT)}
          >
            {t('not-your-email')}
          </Button.Ghost>
        </>
      }
    />
  )
}
