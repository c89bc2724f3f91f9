/*
 * Heads the store list with the row of filter chips for stores. While the global filters toggle is
 * off, a second bar adds the search label and a separate control for sorting.
 */
import { SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useClientToggle } from '@kuvo/shared-hooks'
import { MARKETPLACE_FILTER_SOURCE } from '@kuvo/shared-state'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { FilterRow } from '../results/FilterRow'
import { SearchLabel } from './SearchLabel'
import { StoreSort } from './StoreSort'

export function ListHeader() {
  const styles = useStyles()
  // Then the chips sort the stores as well.
  const hasGlobalFilters = useClientToggle(SHOP_FEATURE_TOGGLES.GLOBAL_FILTERS_RELEASE)
  // The header has no side padding of its own, so the chip row gets the full width; the bar brings
  // its own margins.
  return (
    <View style={styles.header}>
      <FilterRow source={MARKETPLACE_FILTER_SOURCE.STORE} />
      {!hasGlobalFilters && (
        <View style={styles.bar}>
          <Text.Body numberOfLines={2} style={styles.label}>
            <SearchLabel />
          </Text.Body>
          <StoreSort />
        </View>
      )}
    </View>
  )
}

/**
 * The label takes the space beside the sort control and wraps within it.
 */
const useStyles = makeStyles((theme) => ({
  header: { gap: theme.Spacing12, paddingBottom: theme.Spacing12 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.Spacing16,
    paddingHorizontal: theme.Spacing24,
  },
  label: { flex: 1 },
}))
