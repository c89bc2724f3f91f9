import { AuthModuleHooks } from '@kuvo/feature-module-auth'
import { CodeInput, Loader, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useState } from 'react'
import { Trans, useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { FormHeading } from '../../layout/FormHeading'
import { Layout } from '../../layout/Layout'
import { maskPhone } from './maskPhone'
import { ResendCode } from './ResendCode'
import { useOtpConfirmation } from './useOtpConfirmation'

export function NationalIdOtpConfirmation() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'national-id-otp-confirmation' })
  const navigation = useKuvoNavigation()
  const { session } = AuthModuleHooks.useLogUser()
  const { phoneNumber, ...confirmation } = useOtpConfirmation()
  const styles = useStyles()

  // Only whoever this phone remembers sees their number: others have typed an id that may be anybody’s.
  const [isOwnPhone] = useState(session?.phoneNumber === phoneNumber)
  const description = (
    <Trans
      t={t}
      i18nKey={isOwnPhone ? 'description-remembered' : 'description'}
      values={{ phone: maskPhone(phoneNumber) }}
      components={[<Text.Interactive key="phone" variant="large" color="interactive" intensity="700" />]}
    />
  )

  return (
    <Layout
      handleGoBack={navigation.goBack}
      footer={
        <ResendCode
          secondsToWait={confirmation.secondsToWait}
          canResend={confirmation.canResend}
          isSending={confirmation.isSending}
          onResend={confirmation.handleResendCode}
        />
      }
    >
      <FormHeading title={t('title')} description={description} />
      <View style={styles.code}>
        <CodeInput
          label={t('form.otp.label')}
          autoFocus
          value={confirmation.code}
          onChange={(code) => !confirmation.isLoading && confirmation.setCode(code)}
          onComplete={(code) => !confirmation.isLoading && confirmation.handleOnComplete(code)}
          error={confirmation.error}
        />
        {confirmation.isLoading && (
          <View style={styles.checking}>
            <Loader size="sm" />
            <Text.Body intensity="weak">{t('form.otp.checking')}</Text.Body>
          </View>
        )}
      </View>
    </Layout>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  code: { gap: spacing[3], marginTop: spacing[8] },
  checking: { flexDirection: 'row', alignItems: 'center', gap: spacing[2] },
}))
