import { AuthModuleHooks } from '@kuvo/feature-module-auth'
import { useRefetchOnReturn } from '@kuvo/shared-hooks'
import { Page } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { getFormattedDate } from '@kuvo/util-dates'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView } from 'react-native'
import { BiometricSwitch } from './BiometricSwitch'
import { SecureDeviceSection } from './SecureDeviceSection'
import { useSecureDeviceSettings } from './useSecureDeviceSettings'

export const SecurityAndPrivacy = () => <Security />

export const SecurityAndPrivacyCf = () => <Security isCF />

function Security({ isCF = false }: { isCF?: boolean }) {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'security-and-privacy' })
  const styles = useStyles()
  const [returns, setReturns] = useState(0)
  // The phone may have become the secure device meanwhile.
  useRefetchOnReturn(() => setReturns(returns + 1))
  return (
    <Page title={t('tab-name')}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text.Title variant="screen" style={styles.title}>
          {t('title')}
        </Text.Title>
        <BiometricSwitch isCF={isCF} />
        <SecureDevice key={returns} />
      </ScrollView>
    </Page>
  )
}

function SecureDevice() {
  const settings = useSecureDeviceSettings()
  const { data } = AuthModuleHooks.useGetActiveSecureDeviceDetail()
  if (!settings.isSecureDeviceFeatureEnabled) return null
  return (
    <SecureDeviceSection
      isSecureDeviceEnrolled={settings.isSecureDeviceEnrolled}
      isSecureDeviceLoading={settings.isLoading}
      handleSecureDeviceToggle={settings.handleSecureDeviceToggle}
      deviceName={settings.deviceName}
      verifiedDate={getFormattedDate(data?.getSecureDevice?.enrolledAt, 'DAY_WITH_FAR_YEAR')}
    />
  )
}

const useStyles = makeStyles((theme) => ({
  content: { gap: theme.Spacing16, paddingHorizontal: theme.Spacing24, paddingBottom: 38 },
  title: { marginVertical: theme.Spacing16 },
}))
