import { TemporaryColors } from '@kuvo/ui-components'
import { Icon, Text, type TextProps } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View, type ViewProps } from 'react-native'

function CheckoutDisabledAlert({ children, style, ...rest }: ViewProps) {
  const styles = useStyles()
  return (
    <View role="alert" {...rest} style={[styles.box, style]}>
      <View style={styles.icon}>
        <Icon name="error" color="danger" />
      </View>
      <View style={styles.words}>{children}</View>
    </View>
  )
}
CheckoutDisabledAlert.Title = (props: TextProps) => <Text.Title variant="subsection" {...props} />
CheckoutDisabledAlert.Description = (props: TextProps) => <Text.Body {...props} />

/** Nothing can be bought at the moment. */
export function CheckoutDisabledBannerWithTranslations(props: ViewProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'checkout-disabled-banner' })
  return (
    <CheckoutDisabledAlert {...props}>
      <CheckoutDisabledAlert.Title>{t('title')}</CheckoutDisabledAlert.Title>
      <CheckoutDisabledAlert.Description>{t('description')}</CheckoutDisabledAlert.Description>
    </CheckoutDisabledAlert>
  )
}

const useStyles = makeStyles((theme) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: theme.Spacing12,
    padding: theme.Spacing12,
    borderWidth: 1,
    borderColor: theme.color.stroke.danger.default,
    borderRadius: theme.BorderRadiusRound16,
    backgroundColor: theme.color.background.danger.weaker,
  },
  icon: {
    padding: theme.Spacing8,
    borderWidth: 1,
    borderColor: TemporaryColors.ColorBorderErrorAlert,
    borderRadius: theme.BorderRadiusRound8,
    backgroundColor: theme.color.background.danger.weak,
  },
  words: { flex: 1 },
}))
