import { IconName } from '@kuvo/ui-icons'
import { Banner, Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDeviceEnrollmentActivationBanner } from '../devices/useDeviceEnrollmentActivationBanner'

export function DeviceEnrollmentActivationBanner() {
  const { t } = useTranslation('feature-module-auth', { keyPrefix: 'device-enrollment-activation-banner' })
  const { isVisible, onEnroll, onDismiss, isLoading } = useDeviceEnrollmentActivationBanner()
  const styles = useStyles()
  if (!isVisible) return null

  return (
    <View style={styles.container}>
      <Banner
        type="neutral"
        avatarIcon={IconName.ShieldCheck}
        title={t('title')}
        description={t('description')}
        onClose={onDismiss}
        cta={
          <View style={styles.cta}>
            <Button.Primary size="sm" disabled={isLoading} onPress={onEnroll}>
              {t('cta')}
            </Button.Primary>
          </View>
        }
      />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  container: { marginBottom: theme.Spacing16 },
  cta: { alignItems: 'flex-start' },
}))
