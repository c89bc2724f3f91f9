/*
 * Shows the shop's products for a merchant as a row of cards that scrolls sideways and asks for
 * more at its end. The query comes ready from the screen context, and its state picks what is
 * drawn: cards, an empty notice, a retry notice or a skeleton. Pressing a card's favorite control
 * runs one of two mutations tied to the same query key.
 */
import { ProductCard, useAddProductFavorite, useRemoveProductFavorite } from '@kuvo/shared-feature-product'
import { RetryNotice } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { FlatList, View } from 'react-native'
import { useScreenContext } from '../ScreenContext'
import { MerchantProfileEmptyCarouselFragment } from './notices'

/** Some of what the merchant sells in the shop. */
export function MerchantProfileProductRecommendations() {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-screen.products' })
  const styles = useStyles()
  const { products } = useScreenContext()
  const { queryKey, products: found, isError, refetch, fetchNext } = products
  const { mutate: add } = useAddProductFavorite({ queryKey })
  const { mutate: remove } = useRemoveProductFavorite({ queryKey })
  // Only a list that came back empty ends here. An undefined one is still loading or has failed,
  // and is told apart below.
  if (found?.length === 0) return <MerchantProfileEmptyCarouselFragment />
  // `found` is tested before `isError`, so cards already loaded stay on screen after an error. The
  // end of the row then asks for nothing more.
  return (
    <View style={styles.block}>
      <Text.Title variant="subsection">{t('title')}</Text.Title>
      {found ? (
        <FlatList
          horizontal
          showsHorizontalScrollIndicator={false}
          data={found}
          keyExtractor={({ id }) => id}
          renderItem={({ item: product, index }) => (
            <ProductCard
              product={product}
              index={index}
              onFavorite={({ id, isFavorite }) => (isFavorite ? remove(id) : add(id))}
            />
          )}
          onEndReached={() => !isError && fetchNext()}
          style={styles.list}
          contentContainerStyle={styles.row}
        />
      ) : isError ? (
        <RetryNotice onRetry={() => void refetch()}>
          <Text.Body>{t('failed')}</Text.Body>
        </RetryNotice>
      ) : (
        <Skeleton style={styles.loading} />
      )}
    </View>
  )
}

/**
 * The negative margins of `list` and the paddings of `row` cancel out; change them together, or
 * the first card no longer lines up with the title.
 */
const useStyles = makeStyles((theme) => ({
  block: { gap: theme.Spacing12 },
  // From one edge of the screen to the other, with room for the cards' shadows.
  list: { flexGrow: 0, marginHorizontal: -theme.Spacing24, marginVertical: -theme.Spacing16 },
  row: { gap: theme.Spacing12, paddingVertical: theme.Spacing16, paddingHorizontal: theme.Spacing24 },
  loading: { height: 260 },
}))
