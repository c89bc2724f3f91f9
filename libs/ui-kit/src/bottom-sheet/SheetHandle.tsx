import { borderRadius, colors, spacing } from '@kuvo/ui-theme'
import { StyleSheet, View } from 'react-native'

export const SheetHandle = () => (
  <View style={styles.place}>
    <View style={styles.handle} />
  </View>
)

const styles = StyleSheet.create({
  place: { alignItems: 'center', paddingTop: spacing[3], paddingBottom: spacing[1] },
  handle: { width: 32, height: 4, borderRadius: borderRadius.full, backgroundColor: colors.neutral[300] },
})
