/*
 * Joins the feature's list and its form for a new item in one stack, whose own header is off; each
 * screen is given as a function that returns the component.
 */
import { createKuvoStackNavigator } from '@kuvo/util-navigation'
import { SamplesRoutes } from './SamplesRoutes'
import { NewSamplesItemScreen } from './screens/NewSamplesItem/NewSamplesItemScreen'
import { SamplesListScreen } from './screens/SamplesList/SamplesListScreen'

const Stack = createKuvoStackNavigator()

/** All of the feature, from the list on. */
export const SamplesScreen = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name={SamplesRoutes.SAMPLES_LIST} getComponent={() => SamplesListScreen} />
    <Stack.Screen name={SamplesRoutes.SAMPLES_NEW} getComponent={() => NewSamplesItemScreen} />
  </Stack.Navigator>
)
