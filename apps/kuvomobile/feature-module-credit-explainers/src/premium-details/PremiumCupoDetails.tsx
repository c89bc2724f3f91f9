import { spacing } from '@kuvo/ui-kit'
import { StyleSheet, View } from 'react-native'
import { ExploreCategories } from './ExploreCategories'
import { MarketplaceBenefits } from './MarketplaceBenefits'
import { StoreBenefits } from './StoreBenefits'

/** Where a premium credit line pays off, with the ways there. */
export const PremiumCupoDetails = () => (
  <View style={styles.column}>
    <MarketplaceBenefits />
    <StoreBenefits />
    <ExploreCategories />
  </View>
)

const styles = StyleSheet.create({ column: { marginTop: spacing[10], gap: spacing[10] } })
