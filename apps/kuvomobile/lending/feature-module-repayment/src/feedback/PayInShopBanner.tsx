import { Button, Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import {
  FeatureJourneyAuthenticatedSasRoutes,
  FeatureMarketplaceRoutes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** For whoever can buy with their credit line again. */
export function PayInShopBanner({ onExit }: { onExit: () => void }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'repayment.feedback.success.pay-in-shop' })
  const navigation = useKuvoNavigation()
  const styles = useStyles()

  function openShop() {
    onExit()
    navigation.navigate(FeatureJourneyAuthenticatedSasRoutes.TAB_NAVIGATOR, {
      screen: FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN,
    })
  }

  return (
    <View style={styles.banner}>
      <Icon name="confetti" color="kuvo" intensity="700" />
      <Text.Title variant="section" align="center">
        {t('title')}
      </Text.Title>
      <Text.Body align="center">{t('message')}</Text.Body>
      <Button.Secondary isFullWidth style={styles.button} onPress={openShop}>
        {t('button')}
      </Button.Secondary>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  banner: {
    alignItems: 'center',
    gap: theme.Spacing8,
    padding: theme.Spacing24,
    borderRadius: theme.BorderRadiusRound12,
    backgroundColor: theme.ColorBackgroundPrimaryWeak,
  },
  button: { marginTop: theme.Spacing8 },
}))
