import { Logo } from '@kuvo/ui-components-mobile'
import { StyleSheet, View } from 'react-native'

/** Stands above the title of a screen that waits. */
export const Loader = () => (
  <View style={styles.place}>
    <Logo.Gif size="lg" />
  </View>
)

const styles = StyleSheet.create({ place: { alignItems: 'center' } })
