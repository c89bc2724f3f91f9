import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { ProductCard } from '../cards/ProductCard'
import type { AddDocument, RemoveDocument } from '../favorites/services'
import { useAddProductFavorite, useRemoveProductFavorite } from '../favorites/useProductFavorite'
import type { Product } from '../vocabulary'
import { CarouselError } from './CarouselError'
import { CarouselTitle } from './CarouselTitle'
import { type CarouselProps, CarouselRow, CarouselSkeleton, createCarouselContext } from './carouselParts'
import { useFetchProduct } from './useRecommendationPages'
import { useReloadOnFocus } from './useReloadOnFocus'

interface ProductCarouselProps extends CarouselProps {
  /** Its place on the screen: the first one begins at the top. */
  index?: number
  isVisible?: boolean
  queryGqlAddFavoriteMutation?: AddDocument
  queryGqlRemoveFavoriteMutation?: RemoveDocument
  renderRightButton?: () => React.ReactNode
}

const [ProductCarouselContextProvider, useProductCarouselContext] = createCarouselContext<
  ProductCarouselProps,
  ReturnType<typeof useFetchProduct>
>('ProductCarousel', useFetchProduct)

/** A row of recommended products that reads on as it is scrolled. */
export const ProductCarousel = (props: ProductCarouselProps) => (
  <ProductCarouselContextProvider carousel={props}>
    <ProductCarouselContent />
  </ProductCarouselContextProvider>
)

function ProductCarouselContent() {
  const { item, isVisible = true, hasFavorite = false, isLoading, data, refetch } = useProductCarouselContext()
  useReloadOnFocus(item.isEnabled && isVisible && hasFavorite, refetch)
  if (isLoading) return <ProductCarouselUIStates.Loading />
  if (data.products.length > 0) return <ProductCarouselUIStates.Optimal />
  return item.shouldHideOnError ? null : <ProductCarouselUIStates.Error />
}

const Loading = () => (
  <CarouselSkeleton count={3} block={{ width: 128, height: 188 }} style={{ width: 156, height: 188 }} />
)

function Optimal() {
  const styles = useStyles()
  const carousel = useProductCarouselContext()
  const { data, index = 0, item, isFetchingNextPage, fetchNext, renderRightButton } = carousel
  const { mutate: add } = useAddProductFavorite(carousel)
  const { mutate: remove } = useRemoveProductFavorite(carousel)
  const toggle = ({ id, isFavorite }: Product) => (isFavorite ? remove(id) : add(id))
  return (
    <View style={index > 0 && styles.following}>
      <View style={styles.header}>
        <CarouselTitle>{item.title}</CarouselTitle>
        {renderRightButton?.()}
      </View>
      <CarouselRow
        testID="test-products-carousel-list"
        data={data.products}
        keyExtractor={({ id }, place) => `${place}-${id}`}
        renderItem={({ item: product, index: place }) => (
          <ProductCard product={product} index={place} itemCarousel={item} onFavorite={toggle} />
        )}
        initialNumToRender={3}
        onEndReachedThreshold={0.5}
        onEndReached={fetchNext}
        isFetchingNextPage={isFetchingNextPage}
      />
    </View>
  )
}

const ProductCarouselUIStates = { Loading, Optimal, Error: CarouselError }

const useStyles = makeStyles((theme) => ({
  following: { marginTop: theme.Spacing32 },
  header: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
}))
