/*
 * Draws a grey logo and three bars in the place of a store that is still loading. It sets no row
 * height of its own; whoever renders it has to give it the room.
 */
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

/** Holds the place of one store. */
export function SearchStoreItemSkeleton() {
  const styles = useStyles()
  return (
    <View testID="search-store-item-skeleton" style={styles.row}>
      <Skeleton style={styles.logo} />
      <View style={styles.bars}>
        <Skeleton rounded="full" style={[styles.bar, styles.long]} />
        <Skeleton rounded="full" style={styles.bar} />
        <Skeleton rounded="full" style={styles.bar} />
      </View>
    </View>
  )
}

/**
 * Bar widths are shares of the column beside the logo. `long` comes after `bar` in the style
 * array, so its 70% replaces the 40%.
 */
const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  logo: { width: theme.Size48, height: theme.Size48, borderRadius: theme.BorderRadiusRound12 },
  bars: { flex: 1, gap: theme.Spacing8 },
  bar: { width: '40%', height: theme.Size8 },
  long: { width: '70%' },
}))
