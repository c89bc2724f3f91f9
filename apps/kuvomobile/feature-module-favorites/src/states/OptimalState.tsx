/*
 * Shows loaded favorites as a two-column list and reports the visit whenever the screen gains
 * focus. Products and paging both come from the favorites result passed in: nearing the end asks
 * for the next page, and the footer shows that it is loading or offers a retry. The first cell
 * carries an empty anchor view whose ref is shared with the popover, so that the hint is placed
 * from a spot inside the list.
 */
import { NavbarBottomPadding, RetryNotice, WINDOW_WIDTH } from '@kuvo/ui-components'
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { Loader, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoRoute } from '@kuvo/util-navigation'
import { useFocusEffect } from '@react-navigation/native'
import { type ComponentRef, useCallback, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { FlatList, View } from 'react-native'
import { FavoriteProductCard } from '../components/FavoriteProductCard'
import { FavoritesPopover } from '../components/FavoritesPopover'
import { useFavoriteProductUnfavoriteToast } from '../hooks/useFavoriteProductUnfavoriteToast'
import { useFavoritesAmpliEvents } from '../hooks/useFavoritesAmpliEvents'
import type { useFetchFavorites } from '../hooks/useFetchFavorites'

/**
 * After a failure, reaching the end no longer asks for more, since scrolling there would repeat
 * the failing request; only the retry in the footer does.
 */
export function OptimalState({ favorites }: { favorites: ReturnType<typeof useFetchFavorites> }) {
  const { t } = useTranslation('feature-module-favorites', { keyPrefix: 'favorites.optimal' })
  const styles = useStyles()
  const { data, isError, isFetchingNextPage, hasNextPage, fetchNext, fetchNextPage } = favorites
  const { showUnfavoriteToast } = useFavoriteProductUnfavoriteToast()
  // Stays null while there are no items, because only the first cell renders the anchor. The
  // anchor is not collapsable, as Android may otherwise flatten an empty view away and leave
  // nothing to measure.
  const belowHeader = useRef<ComponentRef<typeof View>>(null)
  useReportVisit(data.length)
  return (
    <>
      <FlatList
        testID="favorites-list"
        data={data}
        numColumns={2}
        keyExtractor={({ id }) => id}
        renderItem={({ item: product, index }) => (
          <View style={styles.cell}>
            {index === 0 && <View ref={belowHeader} collapsable={false} style={styles.anchor} />}
            <FavoriteProductCard product={product} onUnfavorite={showUnfavoriteToast} />
          </View>
        )}
        initialNumToRender={2}
        // Rows of two.
        maxToRenderPerBatch={2}
        windowSize={8}
        onEndReachedThreshold={0.5}
        onEndReached={() => !isError && fetchNext()}
        ListHeaderComponent={
          <Typography variant="HeadlineMdDefault" color="ColorTextBaseStrong">
            {t('title')}
          </Typography>
        }
        ListFooterComponent={
          <>
            <View style={styles.footer}>
              {isFetchingNextPage ? (
                <Loader />
              ) : isError && hasNextPage ? (
                <RetryNotice onRetry={() => void fetchNextPage()}>
                  <Text.Body>{t('more-failed')}</Text.Body>
                </RetryNotice>
              ) : null}
            </View>
            <NavbarBottomPadding />
          </>
        }
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.list}
      />
      <FavoritesPopover from={belowHeader} />
    </>
  )
}

function useReportVisit(totalFavoriteItems: number) {
  const { params } = useKuvoRoute<{ ampliParams?: { shouldNotFireEvent?: boolean } } | undefined>()
  const { AMPLI_VIEW_SCREEN } = useFavoritesAmpliEvents()
  // Only a literal true silences the event; missing params or a missing flag let it go out.
  const isSilent = params?.ampliParams?.shouldNotFireEvent === true
  // The ref leaves the count out of the callback's dependencies, so a further page that arrives
  // while the screen has focus doesn't run the effect again and send a second event.
  const total = useRef(totalFavoriteItems)
  useFocusEffect(
    useCallback(() => {
      if (!isSilent) AMPLI_VIEW_SCREEN({ totalFavoriteItems: total.current })
    }, [isSilent, AMPLI_VIEW_SCREEN]),
  )
}

/**
 * With a Spacing16 of 16, two paddings and one gap take 48 of the width, hence 24 less for each
 * half: a window of 400 gives cells of 176, and 16 + 176 + 16 + 176 + 16 is 400.
 */
const useStyles = makeStyles((theme) => ({
  list: { gap: theme.Spacing16, padding: theme.Spacing16 },
  row: { gap: theme.Spacing16 },
  // The last one of an odd number keeps the width of its column.
  cell: { flex: 0.5, minHeight: 240, maxWidth: WINDOW_WIDTH / 2 - 24 },
  // So low that the hint leaves the way back free, and so high that it leaves the hearts free.
  anchor: { position: 'absolute', top: 28, left: 0, right: 0, height: 1 },
  footer: { alignItems: 'center', paddingVertical: theme.Spacing16 },
}))
