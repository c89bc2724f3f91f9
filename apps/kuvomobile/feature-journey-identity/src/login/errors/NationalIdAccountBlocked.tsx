/*
 * Tells the person that the account is blocked and offers support as the only action besides
 * closing. The closing handler and the contact with support come from shared login hooks; this
 * screen adds the texts and the analytics event.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { NationalIdLoginRoutes } from '@kuvo/feature-module-auth'
import { InfoCard, MessageScreen } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { FlOW_INFO } from '../../analytics'
import { useNationalIdLogin } from '../useNationalIdLogin'
import { useSupport } from '../useSupport'

export function NationalIdAccountBlocked() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'national-id-account-blocked' })
  const { handleOnClose } = useNationalIdLogin()
  const { handleContactSupport } = useSupport()

  function askForHelp() {
    // Reported before support is opened, with the screen and the flow, so that this request can be
    // told apart from those made on other screens.
    ampli.selectSupportHelp({
      screenName: NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_ACCOUNT_BLOCKED,
      flow: FlOW_INFO.APP_ACCOUNT_BLOCKED,
    })
    handleContactSupport()
  }

  return (
    <MessageScreen
      handleOnClose={handleOnClose}
      title={t('title')}
      description={t('description')}
      actions={
        <>
          <InfoCard description={t('info-card')} />
          <Button.Primary isFullWidth onPress={askForHelp}>
            {t('actions.submit')}
          </Button.Primary>
        </>
      }
    />
  )
}
