/*
 * Shows a row of four shortcuts: the shop's front, its categories, the favorites and the
 * purchases. The first two get their handlers from the shop's own hook, while the other two
 * navigate from here. `Action` draws each of them and knows nothing of where it leads.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { MarketplaceModuleHooks } from '@kuvo/feature-module-marketplace'
import { ActionsRow, Touchable } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { Icon, Text } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import {
  FeatureJourneyAuthenticatedCfRoutes,
  PurchasesRoutesNavigator,
  FeatureMarketplaceRoutes as Routes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** What people come for most, one press away. */
export function Dashboard() {
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'home.actions' })
  const navigation = useKuvoNavigation()
  const { openFront, openCategories } = MarketplaceModuleHooks.useShopPlaces()

  // The press is reported here under the shortcut's name, and `shouldNotFireEvent` goes along to
  // tell the favorites that this visit needs no event of theirs.
  function goToFavorites() {
    ampli.selectAllFavorites({ componentName: 'home-shortcut' })
    navigation.navigate(Routes.FEATURE_MODULE_MARKETPLACE_MAIN, {
      screen: Routes.FEATURE_MODULE_FAVORITES_MAIN,
      params: {
        ampliParams: { shouldNotFireEvent: true },
        // The favorites open inside the marketplace's navigator, so the way back to the home is
        // handed over by name and doesn't depend on what that navigator has in its history.
        onBack: () => navigation.navigate(FeatureJourneyAuthenticatedCfRoutes.HOME),
      },
    })
  }

  return (
    <ActionsRow style={useStyles().row}>
      <Action icon={IconName.Bag} name={t('buy')} onPress={openFront} />
      <Action icon={IconName.SquaresFour} name={t('categories')} onPress={openCategories} />
      <Action icon={IconName.Heart} name={t('favorites')} onPress={goToFavorites} />
      <Action
        icon={IconName.Receipt}
        name={t('purchases')}
        onPress={() => navigation.navigate(PurchasesRoutesNavigator.FEATURE_MODULE_PURCHASES_MAIN)}
      />
    </ActionsRow>
  )
}

interface ActionProps {
  icon: IconName
  name: string
  onPress: () => void
}

/**
 * The arch and the name share one Touchable, so a press on either counts. The name keeps to one
 * line, which keeps the four shortcuts equally high.
 */
function Action({ icon, name, onPress }: ActionProps) {
  const styles = useStyles()
  return (
    <Touchable onPress={onPress} style={styles.action}>
      <View style={styles.arch}>
        <Icon name={icon} size={24} intensity="strong" />
      </View>
      <View style={styles.name}>
        <Text.Body align="center" numberOfLines={1}>
          {name}
        </Text.Body>
      </View>
    </Touchable>
  )
}

/**
 * At the action's width of 64, two top corners of 32 meet in the middle and round the arch into a
 * half circle. Change the width and the radius together.
 */
const useStyles = makeStyles((theme) => ({
  row: { gap: 0 },
  action: { width: 64, gap: theme.Spacing8 },
  // Wider than the arch above it: on a narrow phone the longest would be cut.
  name: { marginHorizontal: -theme.Spacing8 },
  arch: {
    height: 68,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: theme.ColorBackgroundBaseDefault,
    boxShadow: elevation.card,
  },
}))
