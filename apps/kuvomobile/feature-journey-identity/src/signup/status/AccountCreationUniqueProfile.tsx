/*
 * Stands between the confirmed contact details and the questions about the person. Polling stops
 * on arrival, since the next step is a matter for the person and not for the server: the button
 * leads to the national ID.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { MessageScreen } from '@kuvo/ui-components'
import { SceneWindow } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { AccountCreationRoutes } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { useAccountCreation } from '../journey/useAccountCreation'
import { useStopPolling } from './useStopPolling'

const screenName = AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_UNIQUE_PROFILE

/** Phone and e-mail are confirmed; what follows makes the account somebody's own. */
export function AccountCreationUniqueProfile() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'unique-profile' })
  const { redirectToAccountCreationScreen } = useAccountCreation()
  useStopPolling()

  // Navigates directly and leaves polling off. useCreateUser switches it on again once the account
  // has been asked for.
  function handleContinue() {
    ampli.selectContinueUniqueProfile({ screenName })
    redirectToAccountCreationScreen(AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_IDENTIFICATION_INPUT)
  }

  return (
    <MessageScreen
      Scene={SceneWindow}
      title={t('title')}
      description={t('subtitle')}
      actions={
        <Button.Primary isFullWidth onPress={handleContinue}>
          {t('actions.continue')}
        </Button.Primary>
      }
    />
  )
}
