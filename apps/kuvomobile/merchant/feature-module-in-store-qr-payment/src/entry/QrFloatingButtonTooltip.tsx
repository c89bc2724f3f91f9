import { Touchable } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { borderRadius, colors, elevation, size, spacing } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'

/** As wide as the area in which it stands; its pointer ends above the middle of the button. */
export const TOOLTIP_WIDTH = 258

/** Introduces the button beneath it. */
export function QrFloatingButtonTooltip({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation('feature-module-in-store-qr-payment', { keyPrefix: 'tooltip' })
  return (
    <View style={styles.container}>
      <View style={styles.card}>
        <View style={styles.body}>
          <Text.Title variant="group" intensity="50">
            {t('title')}
          </Text.Title>
          <Text.Legal intensity="50">{t('description')}</Text.Legal>
        </View>
        <Touchable
          testID="qr-tooltip-close-button"
          aria-label={t('close')}
          activeOpacity={0.8}
          onPress={onClose}
          style={styles.close}
        >
          <Icon name={IconName.Close} size={16} rawColor={colors.neutral[50]} />
        </Touchable>
      </View>
      <View style={styles.pointer}>
        <View style={styles.stroke} />
        <View style={styles.dot} />
      </View>
    </View>
  )
}

const ink = colors.neutral[800]

const styles = StyleSheet.create({
  container: { width: TOOLTIP_WIDTH, alignItems: 'flex-end' },
  card: {
    width: '100%',
    flexDirection: 'row',
    gap: spacing[2],
    padding: spacing[4],
    borderRadius: borderRadius.xl,
    backgroundColor: ink,
    boxShadow: elevation.floating,
  },
  body: { flex: 1 },
  close: { width: size[20], height: size[20], alignItems: 'center', justifyContent: 'center' },
  pointer: { alignItems: 'center', marginRight: 22 },
  stroke: { width: 2, height: 9, backgroundColor: ink },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: ink },
})
