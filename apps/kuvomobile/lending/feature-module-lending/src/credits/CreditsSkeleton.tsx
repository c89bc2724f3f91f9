import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { StyleSheet, View } from 'react-native'

/** In the shapes of what is loading: the label, the number and its line, and two cards. */
export const CreditsSkeleton = () => (
  <View style={styles.column}>
    <Skeleton style={styles.label} />
    <Skeleton rounded={16} style={styles.amount} />
    <Skeleton style={styles.line} />
    <Skeleton rounded={16} style={styles.card} />
    <Skeleton rounded={16} style={styles.card} />
  </View>
)

const styles = StyleSheet.create({
  column: { gap: 16 },
  label: { width: 130, height: 20 },
  amount: { width: '90%', height: 56 },
  line: { height: 4, marginBottom: 16 },
  card: { height: 96 },
})
