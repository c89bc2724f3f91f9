import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { getStoreLogoUrl } from '../cards/getStoreLogoUrl'
import { StoreCard } from '../cards/StoreCard'
import { CarouselError } from './CarouselError'
import { CarouselTitle } from './CarouselTitle'
import { type CarouselProps, CarouselRow, CarouselSkeleton, createCarouselContext } from './carouselParts'
import { useFetchStore } from './useRecommendationPages'
import { useReloadOnFocus } from './useReloadOnFocus'

const [StoreCarouselContextProvider, useStoreCarouselContext] = createCarouselContext<
  CarouselProps,
  ReturnType<typeof useFetchStore>
>('StoreCarousel', useFetchStore)

/** A row of recommended stores that reads on as it is scrolled. */
export const StoreCarousel = (props: CarouselProps) => (
  <StoreCarouselContextProvider carousel={props}>
    <StoreCarouselContent />
  </StoreCarouselContextProvider>
)

function StoreCarouselContent() {
  const { item, hasFavorite = false, isLoading, isError, data, refetch } = useStoreCarouselContext()
  useReloadOnFocus(item.isEnabled && hasFavorite, refetch)
  if (isLoading) return <StoreCarouselUIStates.Loading />
  if (data.stores.length > 0) return <StoreCarouselUIStates.Optimal />
  return isError && !item.shouldHideOnError ? <StoreCarouselUIStates.Error /> : null
}

const Loading = () => <CarouselSkeleton count={5} block={{ width: 80, height: 80 }} />

function Optimal() {
  const styles = useStyles()
  const { data, item, isError, isFetchingNextPage, fetchNext } = useStoreCarouselContext()
  return (
    <View style={styles.block}>
      <CarouselTitle>{item.title}</CarouselTitle>
      <CarouselRow
        data={data.stores}
        keyExtractor={({ id }) => id}
        renderItem={({ item: store, index }) => (
          <StoreCard image={getStoreLogoUrl(store.logos).url ?? ''} item={store} index={index} itemCarousel={item} />
        )}
        onEndReached={() => {
          if (!isError) fetchNext()
        }}
        isFetchingNextPage={isFetchingNextPage}
      />
    </View>
  )
}

const StoreCarouselUIStates = { Loading, Optimal, Error: CarouselError }

const useStyles = makeStyles((theme) => ({ block: { marginTop: theme.Spacing16 } }))
