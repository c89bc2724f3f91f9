import { NavigationButton } from '@kuvo/ui-components-mobile-legacy'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { StyleSheet } from 'react-native'
import { useIsInTab } from './useIsInTab'

/** The way back, where no tab bar leads on. */
export function BackRow() {
  const navigation = useKuvoNavigation()
  if (useIsInTab()) return null
  return <NavigationButton icon="left" onPress={() => navigation.goBack()} style={styles.button} />
}

// The icon, not its touch area, lines up with the text below.
const styles = StyleSheet.create({ button: { alignSelf: 'flex-start', marginLeft: -8, marginBottom: -12 } })
