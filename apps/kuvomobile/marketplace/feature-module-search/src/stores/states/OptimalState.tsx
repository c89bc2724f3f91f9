/*
 * Lists the found stores and loads further pages as the user scrolls. Rows get their shared data
 * and callbacks from `useSearchStoreItemSharedRef`, while the query's values steer the loading and
 * the footer. `TopTabScroller` wraps the list and is given the parent navigator.
 */
import { TopTabScroller } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { FlatList, type ListRenderItem, View, type ViewProps } from 'react-native'
import { ListEnd } from '../../results/ListEnd'
import { ListFooter } from '../../results/ListFooter'
import { ListHeader } from '../ListHeader'
import { ROW_HEIGHT, SearchStoreItem, type StoreSharedRef } from '../SearchStoreItem'
import type { SearchStore, useFetchSearchStores } from '../useFetchSearchStores'
import { useSearchStoreItemSharedRef } from '../useSearchStoreItemSharedRef'

interface OptimalStateProps extends ViewProps, StoreSharedRef {
  data: SearchStore[]
  fetchSearchStoresHookValues: ReturnType<typeof useFetchSearchStores>
}

/**
 * The index keeps keys unique when the same store comes back on more than one page.
 */
const keyExtractor = ({ id }: SearchStore, index: number) => `${id}-${index}`
/**
 * Spares the list from measuring rows: row 3 is given offset 192, that is 64 times 3. This holds
 * only while each row is exactly `ROW_HEIGHT` high.
 */
const getItemLayout = (_: unknown, index: number) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })

/**
 * After a failed page, reaching the end no longer fetches by itself, which would repeat the
 * failure at each scroll; the footer gets `fetchNext` instead. The footer's error needs a next
 * page and `ListEnd` needs there to be none, so the two don't appear together.
 */
export function OptimalState({
  data,
  fetchSearchStoresHookValues: { fetchNext, isFetchingNextPage, isError, hasNextPage },
  enableMerchantVerified,
  style,
  ...rest
}: OptimalStateProps) {
  const styles = useStyles()
  const shared = useSearchStoreItemSharedRef({ enableMerchantVerified })
  const { storeSharedRef, navigation, onShowDetails, onShowProducts } = shared
  // This function is new at each render, but the rows are memoized and get stable callbacks, so a
  // row whose store and index are unchanged isn't drawn again.
  const renderItem: ListRenderItem<SearchStore> = ({ item, index }) => (
    <SearchStoreItem
      store={item}
      index={index}
      sharedRef={storeSharedRef}
      onShowDetails={onShowDetails}
      onShowProducts={onShowProducts}
    />
  )
  return (
    <View {...rest} style={[styles.fill, style]}>
      <TopTabScroller flatList navigation={navigation.getParent()}>
        <FlatList
          testID="search-results-stores"
          data={data}
          keyExtractor={keyExtractor}
          renderItem={renderItem}
          getItemLayout={getItemLayout}
          initialNumToRender={20}
          maxToRenderPerBatch={40}
          windowSize={40}
          onEndReachedThreshold={0.5}
          onEndReached={() => !isError && fetchNext()}
          keyboardShouldPersistTaps="handled"
          ListHeaderComponent={<ListHeader />}
          ListFooterComponent={
            <>
              <ListFooter isLoading={isFetchingNextPage} isError={isError && hasNextPage} fetchNext={fetchNext} />
              {!hasNextPage && <ListEnd />}
            </>
          }
          contentContainerStyle={styles.list}
        />
      </TopTabScroller>
    </View>
  )
}

const useStyles = makeStyles(() => ({ fill: { flex: 1 }, list: { paddingBottom: 96 } }))
