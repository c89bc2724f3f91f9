import { AuthModuleHooks, BiometricType, useBiometricAuthContext } from '@kuvo/feature-module-auth'
import { Card, Skeleton, Toggle } from '@kuvo/ui-components-mobile-legacy'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Badge } from './Badge'
import { useEnableBiometricSettings } from './useEnableBiometricSettings'

/** Shows what holds, not what was pressed: a fingerprint that was cancelled leaves it as it was. */
export function BiometricSwitch({ isCF }: { isCF: boolean }) {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'security-and-privacy.biometrics' })
  const { biometricType } = useBiometricAuthContext()
  const { data: isEnabled = false, isPending } = AuthModuleHooks.useIsBiometricEnabled()
  const { biometricIsNotSupported, handleBiometricToggle, isLoading } = useEnableBiometricSettings()
  const styles = useStyles()

  const title = t('title', { context: biometricType })
  const isMissing = biometricType === BiometricType.NONE
  return (
    <Card elevation={isCF ? 0 : 1} style={[styles.card, isCF && styles.outlined]}>
      <Badge>
        <Icon name={biometricType === BiometricType.FACE ? IconName.FaceId : IconName.FingerprintSimple} />
      </Badge>
      <View style={styles.texts}>
        <Text.Title variant="body" intensity="strong">
          {title}
        </Text.Title>
        <Text.Body intensity="weak">
          {biometricIsNotSupported ? t(isMissing ? 'missing' : 'not-set-up') : t('description')}
        </Text.Body>
      </View>
      {isPending ? (
        <Skeleton rounded="full" style={styles.unread} />
      ) : (
        <Toggle
          aria-label={title}
          aria-busy={isLoading}
          isSelected={isEnabled}
          isDisabled={biometricIsNotSupported}
          onValueChange={(isEnable) => !isLoading && handleBiometricToggle({ isEnable, isCF })}
          style={styles.toggle}
        />
      )}
    </Card>
  )
}

const useStyles = makeStyles((theme) => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12, padding: theme.Spacing16 },
  outlined: {
    borderWidth: 1,
    borderColor: theme.color.stroke.neutral.default,
    backgroundColor: theme.color.background.neutral.weakest,
  },
  texts: { flex: 1, gap: theme.Spacing2 },
  toggle: { alignSelf: 'center' },
  unread: { width: 52, height: theme.Size32 },
}))
