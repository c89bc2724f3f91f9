import { SearchTop } from '@kuvo/feature-module-shop-front'
import { CartSlot } from '@kuvo/shared-feature-marketplace'
import type { LendingData } from '@kuvo/shared-state'
import { MorningWall } from '@kuvo/ui-icons'
import { outOfReach } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureMarketplaceRoutes } from '@kuvo/util-navigation'
import { StatusBar } from 'expo-status-bar'
import { View } from 'react-native'
import { SearchBar } from './bar/SearchBar'
import { FiltersBottomSheetProvider } from './filters/sheet/FiltersBottomSheetProvider'
import { SearchAgainContext } from './results/ListEnd'
import { Results } from './results/Results'
import { Search } from './start/Search'
import { useSearchResultsScreenContent } from './useSearchResultsScreenContent'

interface SearchResultsScreenContentProps {
  lendingData: Partial<LendingData>
  /** The cursor stands in the field. */
  isSearching: boolean
}

export function SearchResultsScreenContent({ lendingData, isSearching }: SearchResultsScreenContentProps) {
  const styles = useStyles()
  const { bar, list, isListVisible, hasResults, resultsType, searchCount } = useSearchResultsScreenContent()
  return (
    <View style={styles.page}>
      <StatusBar style="dark" />
      <MorningWall />
      <SearchTop>
        <SearchBar {...bar} autoFocus={isSearching}>
          {!isListVisible && (
            <CartSlot screenName={FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS} />
          )}
        </SearchBar>
      </SearchTop>
      <View style={styles.content}>
        {hasResults && (
          <View {...outOfReach(isListVisible)} style={[styles.layer, isListVisible && styles.hidden]}>
            <FiltersBottomSheetProvider lendingData={lendingData}>
              <SearchAgainContext value={bar.onClear}>
                <Results key={searchCount} tab={resultsType} />
              </SearchAgainContext>
            </FiltersBottomSheetProvider>
          </View>
        )}
        {isListVisible && (
          <View style={styles.layer}>
            <Search {...list} />
          </View>
        )}
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { flex: 1 },
  layer: { position: 'absolute', inset: 0 },
  hidden: { opacity: 0, pointerEvents: 'none' },
}))
