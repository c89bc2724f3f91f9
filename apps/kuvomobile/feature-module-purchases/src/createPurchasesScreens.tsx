import {
  beginsAt,
  type createKuvoStackNavigator,
  FeatureProfileRoutes,
  FeaturePurchaseRoutes,
  PurchasesRoutesNavigator,
} from '@kuvo/util-navigation'
import { PurchasesModuleNavigation } from './PurchasesModuleNavigation'
import { PurchasesScreens } from './PurchasesScreens'

const { FEATURE_MODULE_PURCHASES } = FeatureProfileRoutes
const fromList = beginsAt(FEATURE_MODULE_PURCHASES)

/** What somebody has bought, for the stack of whoever is logged in. */
export const createPurchasesScreens = ({
  Group,
  Screen,
}: Pick<ReturnType<typeof createKuvoStackNavigator>, 'Group' | 'Screen'>) => (
  <Group screenOptions={{ headerShown: false }}>
    <Screen name={FEATURE_MODULE_PURCHASES} getComponent={() => PurchasesScreens.PurchasesV2Screen} />
    <Screen
      name={PurchasesRoutesNavigator.FEATURE_MODULE_PURCHASES_MAIN}
      getComponent={() => PurchasesModuleNavigation.PurchasesModuleStackNavigator}
    />
    <Screen
      name={FeaturePurchaseRoutes.FEATURE_MODULE_PURCHASE_DETAIL}
      getComponent={() => PurchasesScreens.PurchaseDetailScreen}
    />
    <Screen
      name={FeaturePurchaseRoutes.FEATURE_MODULE_PURCHASE_CHAT}
      getComponent={() => PurchasesScreens.PurchaseChatScreen}
      layout={fromList}
    />
  </Group>
)
