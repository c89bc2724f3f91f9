import { InAppBrowserScreens } from '@kuvo/feature-module-in-app-browser'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles, surface } from '@kuvo/ui-theme'
import { Envs, Installation } from '@kuvo/util-environment'
import { createKuvoStackNavigator, useKuvoNavigation } from '@kuvo/util-navigation'
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native'
import { useWindowDimensions, View } from 'react-native'

const pages = {
  'With links': `${Envs.KUVO_DOMAIN}/enlaces`,
  'One that fails': `${Envs.KUVO_DOMAIN}/no-carga`,
  'A stranger’s': 'https://example.com/',
}

const Stack = createKuvoStackNavigator()
const BROWSER = 'FEATURE_MODULE_IN_APP_BROWSER'

/** The browser as a feature opens it, in a navigator of its own: no journey runs here. */
export default function InAppBrowserPage() {
  const { height } = useWindowDimensions()
  return (
    <View style={{ height }}>
      <NavigationIndependentTree>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="PAGES" component={Pages} />
            <Stack.Screen name={BROWSER} component={InAppBrowserScreens.InAppBrowser} />
          </Stack.Navigator>
        </NavigationContainer>
      </NavigationIndependentTree>
    </View>
  )
}

function Pages() {
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  return (
    <View style={styles.page}>
      <Text.Title variant="screen">Pages within the app</Text.Title>
      {Object.entries(pages).map(([name, url], index) => (
        <Button.Secondary
          key={url}
          testID={`opens-${index}`}
          onPress={() =>
            navigation.navigate(BROWSER, { url, logoUrl: `${Installation.SANDBOX_URL}/pictures/product/armchair.svg` })
          }
        >
          {name}
        </Button.Secondary>
      ))}
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  page: { flex: 1, gap: spacing[4], padding: spacing[6], backgroundColor: surface.canvas },
}))
