import {
  BenefitsModuleNavigation,
  CashAdvanceEducationalScreen,
  CashAdvanceStatusScreen,
  RepaymentProvider,
} from '@kuvo/feature-module-lending'
import {
  CashAdvanceRoutesNavigator,
  createKuvoStackNavigator,
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureJourneyAuthenticatedSasRoutes,
  FeatureJourneyCheckoutRoutes,
  OriginationsRoutes,
  PurchasesRoutesNavigator,
} from '@kuvo/util-navigation'
import { ComingSoonScreen } from './ComingSoonScreen'
import { purchaseRoutes } from './purchaseRoutes'
import { repaymentRoutes } from './repayment/repaymentRoutes'
import { StartedProcessScreen } from './StartedProcessScreen'
import { TabNavigator } from './tabs/TabNavigator'

const Stack = createKuvoStackNavigator()

const { BenefitsModuleStackNavigator, BenefitsRoutesNavigator } = BenefitsModuleNavigation

/** What a credit customer sees: the tabs, and the screens that open over them. */
export const FeatureJourneyAuthenticatedStackNavigator = () => (
  <RepaymentProvider>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={FeatureJourneyAuthenticatedSasRoutes.TAB_NAVIGATOR} component={TabNavigator} />
      <Stack.Screen name={FeatureJourneyAuthenticatedCfRoutes.EDUCATIONAL_BANNER} component={ComingSoonScreen} />
      <Stack.Screen name={OriginationsRoutes.FEATURE_JOURNEY_ORIGINATIONS} component={ComingSoonScreen} />
      <Stack.Screen name={PurchasesRoutesNavigator.FEATURE_MODULE_PURCHASES_MAIN} component={ComingSoonScreen} />
      <Stack.Screen
        name={CashAdvanceRoutesNavigator.FEATURE_MODULE_LENDING_CASH_ADVANCE_EDUCATIONAL}
        component={CashAdvanceEducationalScreen}
      />
      <Stack.Screen
        name={CashAdvanceRoutesNavigator.FEATURE_MODULE_LENDING_CASH_ADVANCE_STATUS}
        component={CashAdvanceStatusScreen}
      />
      <Stack.Screen
        name={FeatureJourneyCheckoutRoutes.FEATURE_JOURNEY_CHECKOUT_MAIN}
        component={StartedProcessScreen}
      />
      {Object.values(BenefitsRoutesNavigator).map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          component={BenefitsModuleStackNavigator}
          options={{ gestureEnabled: false }}
        />
      ))}
      {[...repaymentRoutes, ...purchaseRoutes].map(([name, getComponent]) => (
        <Stack.Screen key={name} name={name} getComponent={getComponent} />
      ))}
    </Stack.Navigator>
  </RepaymentProvider>
)
