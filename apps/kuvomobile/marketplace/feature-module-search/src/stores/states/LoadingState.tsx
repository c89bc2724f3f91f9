/*
 * Fills the stores tab with placeholder rows until the first answer arrives.
 */
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { ROW_HEIGHT } from '../SearchStoreItem'
import { SearchStoreItemSkeleton } from '../SearchStoreItemSkeleton'

/**
 * These serve only as keys. Eight rows of 64 take 512 in height, and `overflow` clips what doesn't
 * fit.
 */
const rows = ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h']

export function LoadingState() {
  const styles = useStyles()
  return (
    <View testID="search-results-stores-loading" style={styles.list}>
      {rows.map((row) => (
        <View key={row} style={styles.row}>
          <SearchStoreItemSkeleton />
        </View>
      ))}
    </View>
  )
}

/**
 * Same height as a real row, so that spacing stays alike once stores replace the placeholders.
 */
const useStyles = makeStyles((theme) => ({
  list: { paddingTop: theme.Spacing16, paddingHorizontal: theme.Spacing24, overflow: 'hidden' },
  row: { height: ROW_HEIGHT, justifyContent: 'center' },
}))
