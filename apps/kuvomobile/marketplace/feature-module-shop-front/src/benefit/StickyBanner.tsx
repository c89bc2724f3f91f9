import { Touchable } from '@kuvo/ui-components'
import { Icon, type IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface StickyBannerProps {
  icon?: IconName
  title: string
  subtitle: string
  termsText?: string
  termsLinkText?: string
  onLinkPress?: () => void
  onClose?: () => void
}

/** A short notice over the page. */
export function StickyBanner({
  icon,
  title,
  subtitle,
  termsText,
  termsLinkText,
  onLinkPress,
  onClose,
}: StickyBannerProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'benefit-banner' })
  const styles = useStyles()
  return (
    <View testID="sticky-banner-container" style={styles.row}>
      {icon && <Icon name={icon} size={24} color="success" style={styles.icon} />}
      <View style={styles.texts}>
        <Text.Title testID="sticky-banner-title">{title}</Text.Title>
        <Text.Body testID="sticky-banner-subtitle">{subtitle}</Text.Body>
        {(termsText || termsLinkText) && (
          <View style={styles.terms}>
            {termsLinkText && onLinkPress && (
              <Text.Legal testID="sticky-banner-terms-link" color="interactive" onPress={onLinkPress}>
                {termsLinkText}
              </Text.Legal>
            )}
            {termsText && <Text.Legal testID="sticky-banner-terms">{termsText}</Text.Legal>}
          </View>
        )}
      </View>
      {onClose && (
        <Touchable testID="sticky-banner-close-button" aria-label={t('close')} onPress={onClose} style={styles.close}>
          <Icon name="close" size={24} color="interactive" />
        </Touchable>
      )}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    width: '100%',
    gap: theme.Spacing12,
    padding: theme.Spacing12,
    borderWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
  icon: { flexShrink: 0 },
  texts: { flex: 1, gap: theme.Spacing4 },
  terms: { flexDirection: 'row', flexWrap: 'wrap', columnGap: theme.Spacing12 },
  close: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
}))
