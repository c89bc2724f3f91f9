import { Touchable } from '@kuvo/ui-components'
import { Card } from '@kuvo/ui-components-mobile-legacy'
import { Icon, IconName, Loader, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { TFunction } from 'i18next'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Badge } from './Badge'

interface DeviceProps {
  deviceName: string
  /** As it is shown; may be empty. */
  verifiedDate: string
}

interface EnrolmentProps {
  isSecureDeviceLoading: boolean
  handleSecureDeviceToggle: () => void
}

interface TranslatorProps {
  profileTranslator: TFunction<'feature-module-profile', 'security-and-privacy'>
}

interface SecureDeviceSectionProps extends DeviceProps, EnrolmentProps {
  isSecureDeviceEnrolled: boolean
}

export function SecureDeviceSection({
  isSecureDeviceEnrolled,
  isSecureDeviceLoading,
  handleSecureDeviceToggle,
  ...device
}: SecureDeviceSectionProps) {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'security-and-privacy' })
  const styles = useStyles()
  if (isSecureDeviceLoading)
    return (
      <View style={styles.waiting}>
        <Loader size="md" color="interactive" testID="secure-device-loader" />
      </View>
    )
  if (isSecureDeviceEnrolled) return <EnrolledState profileTranslator={t} {...device} />
  return (
    <NotEnrolledState
      profileTranslator={t}
      isSecureDeviceLoading={isSecureDeviceLoading}
      handleSecureDeviceToggle={handleSecureDeviceToggle}
    />
  )
}

function EnrolledState({ profileTranslator: t, deviceName, verifiedDate }: DeviceProps & TranslatorProps) {
  const styles = useStyles()
  return (
    <Card style={styles.card}>
      <Text.Title variant="caption" color="neutral" intensity="weak">
        {t('secure-device.enrolled-title')}
      </Text.Title>
      <View style={styles.row}>
        <Badge>
          <Icon name={IconName.DeviceMobileCamera} size={24} color="neutral" />
        </Badge>
        <View style={styles.texts}>
          {deviceName ? (
            <Text.Title variant="body" intensity="strong">
              {deviceName}
            </Text.Title>
          ) : null}
          {verifiedDate ? (
            <Text.Body intensity="weak">{t('secure-device.verified-on', { date: verifiedDate })}</Text.Body>
          ) : null}
        </View>
        <Text.Interactive color="green" intensity="700">
          {t('secure-device.active-status')}
        </Text.Interactive>
      </View>
    </Card>
  )
}

function NotEnrolledState({
  profileTranslator: t,
  isSecureDeviceLoading,
  handleSecureDeviceToggle,
}: EnrolmentProps & TranslatorProps) {
  const styles = useStyles()
  return (
    <Card style={styles.card}>
      <Touchable
        activeOpacity={0.7}
        disabled={isSecureDeviceLoading}
        onPress={handleSecureDeviceToggle}
        style={styles.row}
      >
        <Badge>
          <Icon name={IconName.StarFourFilled} size={24} color="interactive" />
        </Badge>
        <View style={styles.texts}>
          <Text.Title variant="body" intensity="strong">
            {t('secure-device.title')}
          </Text.Title>
          <Text.Body color="interactive">{t('secure-device.description')}</Text.Body>
        </View>
      </Touchable>
    </Card>
  )
}

const useStyles = makeStyles((theme) => ({
  waiting: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: theme.Spacing24 },
  card: { gap: theme.Spacing8, padding: theme.Spacing16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  texts: { flex: 1, gap: theme.Spacing2 },
}))
