/*
 * Draws six product card skeletons as a placeholder for the favorites grid: a basis of 40% lets
 * two cells fit in a row but not three, and growing fills the width that is left.
 */
import { MarketplaceModuleComponents } from '@kuvo/feature-module-marketplace'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

export function LoadingState() {
  const styles = useStyles()
  return (
    <View testID="favorites-loading" style={styles.grid}>
      {[0, 1, 2, 3, 4, 5].map((place) => (
        <View key={place} style={styles.cell}>
          <MarketplaceModuleComponents.ProductCardSkeleton />
        </View>
      ))}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.Spacing16, padding: theme.Spacing16, overflow: 'hidden' },
  cell: { flexBasis: '40%', flexGrow: 1, height: 240 },
}))
