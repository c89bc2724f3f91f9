// The smallest app with the same runtime and navigation: what `npm run bench` holds the real one against.
// A tap opens a second screen, as it does there.
import { NavigationContainer, useNavigation } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { registerRootComponent } from 'expo'
import { Text } from 'react-native'

const Stack = createNativeStackNavigator()

function Home() {
  const { navigate } = useNavigation<{ navigate: (name: string) => void }>()
  return <Text onPress={() => navigate('answer')}>Hola</Text>
}

const Answer = () => <Text>Listo</Text>

registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="home" component={Home} />
      <Stack.Screen name="answer" component={Answer} />
    </Stack.Navigator>
  </NavigationContainer>
))
