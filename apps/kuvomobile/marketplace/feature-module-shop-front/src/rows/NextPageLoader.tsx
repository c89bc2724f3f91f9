import { Loader } from '@kuvo/ui-kit'
import { StyleSheet, View } from 'react-native'

export const NextPageLoader = () => (
  <View style={styles.place}>
    <Loader />
  </View>
)

const styles = StyleSheet.create({ place: { flex: 1, alignItems: 'center', justifyContent: 'center' } })
