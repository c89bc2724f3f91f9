import { Touchable, useCopy } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface CourierDetailsProps {
  courierName?: string | null
  courierUrl?: string | null
  trackingNumber?: string | null
  onPress: (address: string) => void
}

/** Who brings it, and the number by which they know it. */
export function CourierDetails({ courierName, courierUrl, trackingNumber, onPress }: CourierDetailsProps) {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'purchases-v2.courier-details' })
  const copy = useCopy()
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        <Icon name="truck" />
      </View>
      <View style={styles.words}>
        <Text.Body>{courierName}</Text.Body>
        <Text.Title variant="group">{t('courier-number', { guideNumber: trackingNumber })}</Text.Title>
      </View>
      <Touchable
        aria-label={t('copy')}
        onPress={() => void copy(trackingNumber ?? '', { copied: t('copied') })}
        style={styles.button}
      >
        <Icon name="copy" color="interactive" />
      </Touchable>
      {isWebPage(courierUrl) && (
        <Touchable aria-label={t('open')} onPress={() => onPress(courierUrl)} style={styles.button}>
          <Icon name="square-out" color="interactive" />
        </Touchable>
      )}
    </View>
  )
}

/** Nothing else is opened: the address comes from somebody else. */
export function isWebPage(address: string | null | undefined): address is string {
  try {
    return ['http:', 'https:'].includes(new URL(address ?? '').protocol)
  } catch {
    return false
  }
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing4 },
  icon: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.uiKit.colors.neutral[200],
    borderRadius: 12,
  },
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, marginLeft: theme.Spacing8 },
}))
