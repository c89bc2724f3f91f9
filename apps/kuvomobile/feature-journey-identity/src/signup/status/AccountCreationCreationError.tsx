/*
 * Tells the person that creating the account failed and offers two ways on: a fresh sign-up from
 * the start screen, by way of handleOnClose, or support. Trying again doesn't repeat the failed
 * request.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { MessageScreen } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { AccountCreationRoutes } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { useSupport } from '../../login/useSupport'
import { useAccountCreation } from '../journey/useAccountCreation'

const screenName = AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_CREATION_ERROR

export function AccountCreationCreationError() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'creation-error' })
  const { handleContactSupport } = useSupport()
  const { handleOnClose } = useAccountCreation()

  // Tracks the choice, then opens support. The sign-up isn't closed here, so what was entered is
  // left alone.
  function handleContactSupportHelp() {
    ampli.selectSupportHelp({ screenName })
    handleContactSupport()
  }

  return (
    <MessageScreen
      title={t('title')}
      description={t('subtitle')}
      actions={
        <>
          <Button.Primary isFullWidth onPress={handleOnClose}>
            {t('actions.try-again')}
          </Button.Primary>
          <Button.Secondary isFullWidth onPress={handleContactSupportHelp}>
            {t('actions.contact-support')}
          </Button.Secondary>
        </>
      }
    />
  )
}
