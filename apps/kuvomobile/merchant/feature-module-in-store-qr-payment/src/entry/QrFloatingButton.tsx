import { Touchable } from '@kuvo/ui-components'
import { Icon, IconName } from '@kuvo/ui-kit'
import { borderRadius, colors, elevation, size } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'

interface QrFloatingButtonProps {
  onPress: () => void
  disabled?: boolean
}

/** The way to a payment by code. */
export function QrFloatingButton({ onPress, disabled = false }: QrFloatingButtonProps) {
  const { t } = useTranslation('feature-module-in-store-qr-payment', { keyPrefix: 'button' })
  return (
    <Touchable
      testID="qr-floating-button"
      aria-label={t('label')}
      disabled={disabled}
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.ring, disabled && styles.disabled]}
    >
      <View style={styles.square}>
        <Icon name={IconName.QrCode} color="contrast" />
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  ring: {
    width: size[56],
    height: size[56],
    padding: 4,
    borderRadius: borderRadius.xl,
    backgroundColor: colors.neutral[700],
    boxShadow: elevation.floating,
  },
  disabled: { opacity: 0.5 },
  square: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.lg,
    backgroundColor: colors.neutral[950],
  },
})
