/*
 * Tells the person that something failed inside the login and offers two ways on: try again or
 * contact support. The second reports the screen to analytics before it opens support.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { NationalIdLoginRoutes } from '@kuvo/feature-module-auth'
import { MessageScreen } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useNationalIdLogin } from '../useNationalIdLogin'
import { useSupport } from '../useSupport'

export function NationalIdInternalError() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'national-id-login.internal-error' })
  // This handler serves the try-again button, and MessageScreen gets no closing handler here. The
  // screen itself repeats no request: what happens next is up to that handler.
  const { handleOnClose } = useNationalIdLogin()
  const { handleContactSupport } = useSupport()

  function askForHelp() {
    ampli.selectSupportHelp({ screenName: NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_INTERNAL_ERROR })
    handleContactSupport()
  }

  return (
    <MessageScreen
      title={t('title')}
      description={t('description')}
      actions={
        <>
          <Button.Primary isFullWidth onPress={handleOnClose}>
            {t('actions.try-again')}
          </Button.Primary>
          <Button.Secondary isFullWidth onPress={askForHelp}>
            {t('actions.contact-support')}
          </Button.Secondary>
        </>
      }
    />
  )
}
