// The smallest app with the same runtime and navigation: what `npm run bench` holds the real one against.
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { registerRootComponent } from 'expo'
import { useState } from 'react'
import { Text } from 'react-native'

const Stack = createNativeStackNavigator()

function Home() {
  const [isTapped, setTapped] = useState(false)
  return <Text onPress={() => setTapped(true)}>{isTapped ? 'Listo' : 'Hola'}</Text>
}

registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="home" component={Home} />
    </Stack.Navigator>
  </NavigationContainer>
))
