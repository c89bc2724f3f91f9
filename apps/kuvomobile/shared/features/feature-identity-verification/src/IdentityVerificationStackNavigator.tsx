import { createKuvoStackNavigator, FeatureIdentityVerificationRoutes } from '@kuvo/util-navigation'
import { IdentityCheck } from './screens/IdentityCheck'

const Stack = createKuvoStackNavigator()

export function IdentityVerificationStackNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen
        name={FeatureIdentityVerificationRoutes.FEATURE_MODULE_IDENTITY_IDV_ENTRY_POINT}
        getComponent={() => IdentityCheck}
      />
    </Stack.Navigator>
  )
}
