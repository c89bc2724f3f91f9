import { MarketplaceModuleComponents } from '@kuvo/feature-module-marketplace'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { Cover } from '../Cover'
import { MerchantProfileHeaderFragment } from '../fragments/MerchantProfileHeaderFragment'
import { MerchantProfileHeroFragment } from '../fragments/MerchantProfileHeroFragment'

/** The way back, the search and the name that the opener knew are there already. */
export function LoadingState() {
  const styles = useStyles()
  return (
    <View testID="merchant-profile-loading">
      <MerchantProfileHeaderFragment />
      <Cover />
      <MerchantProfileHeroFragment />
      <View style={styles.panel}>
        <Skeleton colorScheme="neutral_strong" style={styles.line} />
        <Skeleton colorScheme="neutral_strong" style={styles.card} />
        <Skeleton colorScheme="neutral_strong" style={styles.title} />
        <View style={styles.row}>
          {[0, 1, 2, 3].map((place) => (
            <Skeleton key={place} colorScheme="neutral_strong" style={styles.chip} />
          ))}
        </View>
        <View style={styles.row}>
          {[0, 1].map((place) => (
            <View key={place} style={styles.product}>
              <MarketplaceModuleComponents.ProductCardSkeleton />
            </View>
          ))}
        </View>
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  panel: { gap: theme.Spacing16, padding: theme.Spacing16 },
  line: { height: 44 },
  card: { width: '75%', height: 72 },
  title: { width: 120, height: theme.Size24 },
  row: { flexDirection: 'row', gap: theme.Spacing12 },
  chip: { flex: 1, height: theme.Size40 },
  product: { flex: 1 },
}))
