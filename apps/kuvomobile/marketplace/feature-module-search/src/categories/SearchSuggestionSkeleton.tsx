import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

const rows = ['one', 'two', 'three', 'four', 'five']

/** Holds the place of a short list. */
export function SearchSuggestionSkeleton() {
  const styles = useStyles()
  return (
    <View testID="search-suggestion-skeleton" style={styles.box}>
      <Skeleton style={styles.title} />
      {rows.map((row) => (
        <View key={row} style={styles.row}>
          <Skeleton style={styles.disc} />
          <Skeleton style={styles.bar} />
        </View>
      ))}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  box: { width: '50%', alignSelf: 'flex-start', gap: theme.Spacing16 },
  title: { width: '100%', height: theme.Size24, borderRadius: theme.Spacing8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  disc: { width: theme.Size24, height: theme.Size24, borderRadius: theme.Size16 },
  bar: { flex: 1, height: theme.Size16, borderRadius: theme.Spacing8 },
}))
