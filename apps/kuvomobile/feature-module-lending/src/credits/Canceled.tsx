/*
 * Fills its page with a message and one button, which reports the press to analytics and then
 * opens the marketplace's search. The message takes the free height, so the button sits at the
 * bottom, above the padding for the navigation bar.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { NavbarBottomPadding } from '@kuvo/ui-components'
import { Avatar } from '@kuvo/ui-components-mobile-legacy'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

const { FEATURE_MODULE_MARKETPLACE_MAIN, FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS } = FeatureMarketplaceRoutes

/** The credit line is closed and nothing is owed: what remains is the shop, paid at once. */
export function Canceled() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'balance-screen.state.canceled' })
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  const goShopping = () => {
    ampli.selectBuyWithPse()
    // The search is nested in the marketplace, so its own parameters go one level deeper: an empty
    // list of filters and the request to clean its state.
    navigation.navigate(FEATURE_MODULE_MARKETPLACE_MAIN, {
      screen: FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS,
      params: { filters: [], shouldCleanState: true },
    })
  }
  return (
    <View style={styles.page}>
      <View style={styles.message}>
        <Avatar icon="info" rounded={8} colorScheme="primary" size="md" variant="filled" />
        <Text.Title variant="screen" style={styles.title}>
          {t('title')}
        </Text.Title>
        <Text.Body variant="large" intensity="600">
          {t('message')}
        </Text.Body>
      </View>
      <Button.Primary isFullWidth onPress={goShopping}>
        {t('cta-text')}
      </Button.Primary>
      <NavbarBottomPadding />
    </View>
  )
}

/**
 * `page` and `message` both have to grow: the first fills its parent, the second takes what the
 * button leaves over. Without either, the button would move up to the text.
 */
const useStyles = makeStyles((theme) => ({
  page: { flexGrow: 1 },
  message: { flexGrow: 1, justifyContent: 'center', gap: theme.Spacing8 },
  title: { marginTop: theme.Spacing16 },
}))
