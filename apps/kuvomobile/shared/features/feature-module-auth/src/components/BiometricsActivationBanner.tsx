import { ampli } from '@kuvo/data-access-analytics'
import { IconName } from '@kuvo/ui-icons'
import { Banner, Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useBiometricAuthContext } from '../biometrics/BiometricAuthContext'
import { getBiometricTypeName } from '../biometrics/getBiometricTypeName'
import { useBiometricsActivationBanner } from '../biometrics/useBiometricsActivationBanner'
import { BiometricType } from '../biometrics/vocabulary'

export function BiometricsActivationBanner() {
  const { t } = useTranslation('feature-module-auth')
  const { biometricType } = useBiometricAuthContext()
  const { isVisible, onActivate, onDismiss, isActivating } = useBiometricsActivationBanner()
  const styles = useStyles()
  if (!isVisible) return null

  const name = { biometricType: getBiometricTypeName(biometricType, t) }
  function handleClose() {
    ampli.skipBiomtricEnrollment({ exitStep: 'home-banner' })
    onDismiss()
  }
  function handleActivate() {
    ampli.selectEnableBiometric({ flow: 'home-banner' })
    onActivate()
  }

  return (
    <View style={styles.container}>
      <Banner
        type="neutral"
        avatarIcon={biometricType === BiometricType.FACE ? IconName.FaceId : IconName.FingerprintSimple}
        title={t('biometrics-activation-banner.title')}
        description={t('biometrics-activation-banner.description', name)}
        onClose={handleClose}
        cta={
          <View style={styles.cta}>
            <Button.Primary size="sm" isLoading={isActivating} onPress={handleActivate}>
              {t('biometrics-activation-banner.cta', name)}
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
