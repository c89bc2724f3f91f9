import { IconName } from '@kuvo/ui-icons'
import { Banner, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface SweetWarningProps {
  formattedCupoAvailable?: string
  variant?: 'credit-limit' | 'unavailable-single' | 'unavailable-multiple'
  onDismiss?: () => void
  onPressAction?: () => void
}

/** What somebody should know before they go on, without being stopped by it. */
export function SweetWarning({
  formattedCupoAvailable,
  variant = 'credit-limit',
  onDismiss,
  onPressAction,
}: SweetWarningProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.cart-alerts.sweet-warning' })
  const styles = useStyles()
  if (variant === 'unavailable-single' || variant === 'unavailable-multiple') {
    return (
      <Banner
        testID="test-sweet-warning"
        type="info"
        avatarIcon={IconName.Info}
        title={t(`${variant}.title`)}
        description={t(`${variant}.description`)}
        onClose={onDismiss}
        cta={
          variant === 'unavailable-multiple' && (
            <Text.Interactive color="interactive" testID="test-sweet-warning-cta" onPress={onPressAction}>
              {t('unavailable-multiple.cta')}
            </Text.Interactive>
          )
        }
      />
    )
  }
  return (
    <View testID="test-sweet-warning" style={styles.box}>
      <Text.Title intensity="950">{t('title')}</Text.Title>
      <Text.Body intensity="600">{t('description', { cupoAvailable: formattedCupoAvailable })}</Text.Body>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  box: {
    width: '100%',
    gap: theme.Spacing4,
    padding: theme.Spacing12,
    borderWidth: 1,
    borderColor: colors.aqua[200],
    borderRadius: borderRadius.lg,
    backgroundColor: colors.aqua[50],
  },
}))
