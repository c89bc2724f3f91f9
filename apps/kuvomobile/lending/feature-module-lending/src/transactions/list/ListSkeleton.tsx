import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

const places = [1, 2, 3]

export function ListSkeleton() {
  const styles = useStyles()
  return (
    <View aria-busy style={styles.column}>
      <View style={styles.chips}>
        {places.map((place) => (
          <Skeleton key={place} colorScheme="neutral_strong" style={styles.chip} />
        ))}
      </View>
      <View style={styles.card}>
        {places.map((place) => (
          <Skeleton key={place} colorScheme="neutral_strong" style={styles.row} />
        ))}
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  column: { gap: theme.Spacing16 },
  chips: { flexDirection: 'row', gap: theme.Spacing8 },
  chip: { width: 80, height: 50 },
  card: {
    gap: theme.Spacing16,
    padding: theme.Spacing20,
    borderRadius: theme.BorderRadiusRound24,
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
  row: { height: 70 },
}))
