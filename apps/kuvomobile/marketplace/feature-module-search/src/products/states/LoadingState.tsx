import { ProductCardSkeleton } from '@kuvo/feature-module-product'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

const cells = ['a', 'b', 'c', 'd', 'e', 'f']

export function LoadingState() {
  const styles = useStyles()
  return (
    <View testID="search-results-products-loading" style={styles.grid}>
      {cells.map((cell) => (
        <View key={cell} style={styles.cell}>
          <ProductCardSkeleton />
        </View>
      ))}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: theme.Spacing16,
    paddingTop: theme.Spacing16,
    paddingHorizontal: theme.Spacing24,
    overflow: 'hidden',
  },
  // Two share a row.
  cell: { flexGrow: 1, flexBasis: '40%', height: 240 },
}))
