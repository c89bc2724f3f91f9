import { CheckoutIntentOffer } from '@kuvo/feature-journey-orchestrator'
import { MarketplaceModuleHooks } from '@kuvo/feature-module-marketplace'
import { useHideSplashScreen } from '@kuvo/shared-hooks'
import { useAuth } from '@kuvo/shared-state'
import { NavigationButton } from '@kuvo/ui-components-mobile-legacy'
import { LogoKuvo, MorningWall, ScenePlant } from '@kuvo/ui-icons'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureProfileRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { StatusBar } from 'expo-status-bar'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** Stands where the savers' own home will be, and says so. */
export function HomeScreen() {
  const { t } = useTranslation('feature-journey-authenticated-cf', { keyPrefix: 'home' })
  const { firstName } = useAuth()
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  const insets = useSafeAreaInsets()
  const { openFront } = MarketplaceModuleHooks.useShopPlaces()
  useHideSplashScreen()
  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingTop: insets.top + 24 }]}>
      <StatusBar style="dark" />
      <MorningWall />
      <View style={styles.top}>
        <LogoKuvo width={102} />
        <NavigationButton
          icon="gear-six"
          aria-label={t('profile')}
          onPress={() => navigation.navigate(FeatureProfileRoutes.FEATURE_MODULE_PROFILE_MAIN)}
        />
      </View>
      <View style={styles.scene}>
        <ScenePlant width={240} />
      </View>
      <Text.Title variant="screen">{firstName ? t('greeting', { name: firstName }) : t('greetingUnnamed')}</Text.Title>
      <Text.Body variant="large" intensity="600">
        {t('description')}
      </Text.Body>
      <View style={styles.shop}>
        <Button.Primary isFullWidth onPress={openFront}>
          {t('shop')}
        </Button.Primary>
      </View>
      <CheckoutIntentOffer />
    </ScrollView>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { flexGrow: 1, gap: theme.Spacing12, paddingHorizontal: theme.Spacing24 },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  shop: { marginTop: theme.Spacing12 },
  scene: { alignItems: 'center', marginVertical: theme.Spacing32 },
}))
