/*
 * Draws the page's main button and, when the marketplace is active, a second one that leads to the
 * products. The caller supplies both handlers.
 */
import { Button } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface MerchantFooterProps {
  /** The page also leads to the merchant's stores. */
  showLocationsActions: boolean
  onPress: () => void
  onPressRedirectToBuyProducts: () => void
  /**
   * When true, the main button turns to an outline and leaves the filled look to the second; when
   * false, it stands alone and filled.
   */
  isMarketPlaceActive?: boolean
}

export function MerchantFooter({
  showLocationsActions,
  onPress,
  onPressRedirectToBuyProducts,
  isMarketPlaceActive = false,
}: MerchantFooterProps) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-screen' })
  const styles = useStyles()
  return (
    <View>
      <Button
        variant={isMarketPlaceActive ? 'outline' : 'filled'}
        onPress={onPress}
        style={[styles.main, showLocationsActions && styles.close]}
      >
        {t('main-cta')}
      </Button>
      {isMarketPlaceActive && <Button onPress={onPressRedirectToBuyProducts}>{t('secondary-cta')}</Button>}
    </View>
  )
}

/**
 * `close` comes after `main` and replaces only the bottom margin, 8 in place of 16.
 */
const useStyles = makeStyles((theme) => ({
  main: { marginTop: theme.Spacing16, marginBottom: theme.Spacing16 },
  close: { marginBottom: theme.Spacing8 },
}))
