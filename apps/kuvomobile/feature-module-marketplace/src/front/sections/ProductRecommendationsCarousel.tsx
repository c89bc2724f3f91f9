/*
 * Shows recommended products in a row under a title, with a link to see more when the section has
 * an action. The heart on a card adds or removes a favourite through mutations that are told which
 * query's data to update. Loading further items is left to `Row` and the callbacks it is given.
 */
import { ProductCard, useAddProductFavorite, useRemoveProductFavorite } from '@kuvo/shared-feature-product'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { PartProps } from './ContentSection'
import { Row, RowHeader } from './Row'
import { updateSubsectionRecommendationsFavoriteStatus } from './updateSubsectionRecommendationsFavoriteStatus'

export function ProductRecommendationsCarousel({
  title,
  items,
  subsectionId,
  subsectionOrder,
  textColor,
  action,
  handleNavigationAction,
  onLoadMore,
  isLoadingMore,
  queryKey,
}: PartProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'front' })
  const styles = useStyles()
  // Shared by both mutations, so that adding and removing change the same cached list in the same
  // way.
  const entry = { queryKey, updateOptimisticData: updateSubsectionRecommendationsFavoriteStatus }
  const { mutate: add } = useAddProductFavorite(entry)
  const { mutate: remove } = useRemoveProductFavorite(entry)
  // An item without a product draws nothing. `isFavorite` is the state that picks the mutation: a
  // favourite is removed, anything else is added.
  return (
    <View>
      <RowHeader title={title} textColor={textColor}>
        {action && (
          <Text.Interactive
            color="interactive"
            onPress={() => handleNavigationAction(action)}
            style={[styles.more, textColor ? { color: textColor } : undefined]}
          >
            {t('see-more')}
          </Text.Interactive>
        )}
      </RowHeader>
      <Row
        items={items}
        keyOf={({ id }) => id}
        renderItem={({ product }, index) =>
          product && (
            <ProductCard
              product={product}
              index={index}
              itemCarousel={{ title: title ?? '', category: subsectionId, collectionPosition: subsectionOrder }}
              onFavorite={({ id, isFavorite }) => (isFavorite ? remove(id) : add(id))}
            />
          )
        }
        onLoadMore={onLoadMore}
        isLoadingMore={isLoadingMore}
        contentContainerStyle={styles.row}
        style={styles.list}
      />
    </View>
  )
}

/**
 * The negative margin and the padding must stay equal: they cancel out, so the row takes no extra
 * height while its clipped area grows on both sides.
 */
const useStyles = makeStyles((theme) => ({
  more: { marginLeft: 'auto' },
  // Room for the cards' shadows.
  list: { marginVertical: -theme.Spacing16 },
  row: { paddingVertical: theme.Spacing16 },
}))
