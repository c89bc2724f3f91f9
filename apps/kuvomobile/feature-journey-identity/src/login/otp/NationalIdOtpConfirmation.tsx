import { CodeScreen } from '@kuvo/feature-identity-verification'
import { AuthModuleHooks } from '@kuvo/feature-module-auth'
import { Text } from '@kuvo/ui-kit'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useState } from 'react'
import { Trans, useTranslation } from 'react-i18next'
import { maskPhone } from '../../fields/maskPhone'
import { useSupport } from '../useSupport'
import { useOtpConfirmation } from './useOtpConfirmation'

export function NationalIdOtpConfirmation() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'national-id-otp-confirmation' })
  const navigation = useKuvoNavigation()
  const { handleContactSupport } = useSupport()
  const { session } = AuthModuleHooks.useLogUser()
  const { phoneNumber, handleOnComplete, isLoading, ...confirmation } = useOtpConfirmation()

  // Only whoever this phone remembers sees their number: others have typed an id that may be anybody’s.
  const [isOwnPhone] = useState(session?.phoneNumber === phoneNumber)
  return (
    <CodeScreen
      {...confirmation}
      handleGoBack={navigation.goBack}
      handleHelp={handleContactSupport}
      description={
        <Trans
          t={t}
          i18nKey={isOwnPhone ? 'description-remembered' : 'description'}
          values={{ phone: maskPhone(phoneNumber) }}
          components={[<Text.Interactive key="phone" variant="large" color="interactive" intensity="700" />]}
        />
      }
      checkCode={handleOnComplete}
      isChecking={isLoading}
    />
  )
}
