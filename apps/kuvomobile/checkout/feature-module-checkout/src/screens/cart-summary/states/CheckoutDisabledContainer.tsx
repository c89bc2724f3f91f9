import { Avatar, Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** The shop sells nothing at the moment; the cart is kept. */
export function CheckoutDisabledContainer() {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'screens.cart-summary.disabled' })
  const styles = useStyles()
  return (
    <View role="status" style={styles.place}>
      <Avatar.Icon color="danger" size="md" icon={<Icon name="error" color="danger" />} />
      <Text.Display intensity="strong">{t('title')}</Text.Display>
      <Text.Body variant="large">{t('description')}</Text.Body>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  place: { flex: 1, justifyContent: 'center', gap: theme.Spacing12, paddingHorizontal: theme.Spacing24 },
}))
