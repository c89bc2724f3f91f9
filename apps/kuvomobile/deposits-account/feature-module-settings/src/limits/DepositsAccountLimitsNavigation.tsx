import { KeyboardLayout } from '@kuvo/ui-components'
import { beginsAt, createKuvoStackNavigator, FeatureModuleDepositsLimitsRoutes as Routes } from '@kuvo/util-navigation'
import { StyleSheet } from 'react-native'
import { Screens } from '../Screens'
import { TransactionalLimitsProvider } from './TransactionalLimitsContext'

const Stack = createKuvoStackNavigator()

export const DepositsAccountLimitsNavigation = () => (
  <KeyboardLayout keyboardVerticalOffset={32} style={styles.fill}>
    <TransactionalLimitsProvider>
      <Stack.Navigator
        initialRouteName={Routes.LIMITS_MAIN}
        screenLayout={beginsAt(Routes.LIMITS_MAIN)}
        screenOptions={{ headerShown: false, gestureEnabled: false }}
      >
        <Stack.Screen name={Routes.LIMITS_MAIN} getComponent={() => Screens.LimitsMain} />
        <Stack.Screen name={Routes.LIMITS_CONFIRMATION} getComponent={() => Screens.LimitsConfirmation} />
        <Stack.Screen name={Routes.LIMITS_RESULT} getComponent={() => Screens.LimitsResult} />
        <Stack.Screen name={Routes.LIMITS_LOADER} getComponent={() => Screens.LimitsLoader} />
        <Stack.Screen
          name={Routes.LIMITS_CANCEL_CONFIRMATION}
          getComponent={() => Screens.LimitsCancelConfirmation}
          options={{ presentation: 'transparentModal', animation: 'fade' }}
        />
      </Stack.Navigator>
    </TransactionalLimitsProvider>
  </KeyboardLayout>
)

const styles = StyleSheet.create({ fill: { flex: 1 } })
