import type { ClientRecommendation } from '@kuvo/shared-hooks'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Loader } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { createContext, type PropsWithChildren, useContext } from 'react'
import { FlatList, View } from 'react-native'
import { ProductCard } from '../cards/ProductCard'
import type { AddDocument, RemoveDocument } from '../favorites/services'
import { useAddProductFavorite, useRemoveProductFavorite } from '../favorites/useProductFavorite'
import type { Product } from '../vocabulary'
import { CarouselError } from './CarouselError'
import { CarouselTitle } from './CarouselTitle'
import type { RecommendationQuery } from './services'
import { useFetchProduct } from './useRecommendationPages'
import { useReloadOnFocus } from './useReloadOnFocus'

interface ProductCarouselProps extends RecommendationQuery {
  item: ClientRecommendation
  /** Its place on the screen: the first one begins at the top. */
  index?: number
  isVisible?: boolean
  queryId: string
  hasFavorite?: boolean
  queryGqlAddFavoriteMutation?: AddDocument
  queryGqlRemoveFavoriteMutation?: RemoveDocument
  renderRightButton?: () => React.ReactNode
  gcTime?: number
}

type Context = ReturnType<typeof useFetchProduct> & ProductCarouselProps

const ProductCarouselContext = createContext<Context | null>(null)

function ProductCarouselContextProvider({ children, ...carousel }: PropsWithChildren<ProductCarouselProps>) {
  const pages = useFetchProduct({ ...carousel, ...carousel.item })
  return <ProductCarouselContext value={{ ...carousel, ...pages }}>{children}</ProductCarouselContext>
}

function useProductCarouselContext() {
  const context = useContext(ProductCarouselContext)
  if (!context) {
    throw new Error('useProductCarouselContext must be used within a ProductCarouselContextProvider')
  }
  return context
}

/** A row of recommended products that reads on as it is scrolled. */
export const ProductCarousel = (props: ProductCarouselProps) => (
  <ProductCarouselContextProvider {...props}>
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

function Loading() {
  const styles = useStyles()
  return (
    <View style={styles.loading}>
      {[0, 1, 2].map((place) => (
        <Skeleton key={place} colorScheme="neutral_strong" style={styles.skeleton} />
      ))}
    </View>
  )
}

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
      <FlatList
        horizontal
        testID="test-products-carousel-list"
        showsHorizontalScrollIndicator={false}
        data={data.products}
        keyExtractor={({ id }, place) => `${place}-${id}`}
        renderItem={({ item: product, index: place }) => (
          <ProductCard product={product} index={place} itemCarousel={item} onFavorite={toggle} />
        )}
        initialNumToRender={3}
        onEndReachedThreshold={0.5}
        onEndReached={fetchNext}
        ListFooterComponent={
          isFetchingNextPage ? (
            <View style={styles.more}>
              <Loader />
            </View>
          ) : undefined
        }
        contentContainerStyle={styles.row}
        style={styles.list}
      />
    </View>
  )
}

const ProductCarouselUIStates = { Loading, Optimal, Error: CarouselError }

const useStyles = makeStyles((theme) => ({
  loading: {
    flexDirection: 'row',
    gap: theme.Spacing16,
    width: 156,
    height: 188,
    marginTop: theme.Spacing16,
    marginLeft: theme.Spacing16,
    marginBottom: theme.Spacing24,
  },
  skeleton: { width: 128, height: 188 },
  following: { marginTop: theme.Spacing32 },
  header: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  // Room for the cards' shadows.
  list: { flexGrow: 0, marginVertical: -theme.Spacing16 },
  row: { gap: theme.Spacing12, paddingVertical: theme.Spacing16, paddingHorizontal: theme.Spacing16 },
  more: { flex: 1, alignItems: 'center', justifyContent: 'center' },
}))
