import { ProductCard, useAddProductFavorite, useRemoveProductFavorite } from '@kuvo/shared-feature-product'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import type { PartProps } from './PartProps'
import { TitledRow } from './Row'
import { updateSubsectionRecommendationsFavoriteStatus } from './updateSubsectionRecommendationsFavoriteStatus'

export function ProductRecommendationsCarousel(part: PartProps) {
  const { title, subsectionId, subsectionOrder, textColor, action, handleNavigationAction, queryKey } = part
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'front' })
  const styles = useStyles()
  const entry = { queryKey, updateOptimisticData: updateSubsectionRecommendationsFavoriteStatus }
  const { mutate: add } = useAddProductFavorite(entry)
  const { mutate: remove } = useRemoveProductFavorite(entry)
  return (
    <TitledRow
      {...part}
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
      contentContainerStyle={styles.row}
      style={styles.list}
    >
      {action && (
        <Text.Interactive
          color="interactive"
          onPress={() => handleNavigationAction(action)}
          style={[styles.more, textColor ? { color: textColor } : undefined]}
        >
          {t('see-more')}
        </Text.Interactive>
      )}
    </TitledRow>
  )
}

const useStyles = makeStyles((theme) => ({
  more: { marginLeft: 'auto' },
  // Room for the cards' shadows.
  list: { marginVertical: -theme.Spacing16 },
  row: { paddingVertical: theme.Spacing16 },
}))
