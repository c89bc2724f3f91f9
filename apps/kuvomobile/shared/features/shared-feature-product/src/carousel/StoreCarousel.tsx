import type { ClientRecommendation } from '@kuvo/shared-hooks'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Loader } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { createContext, type PropsWithChildren, useContext } from 'react'
import { FlatList, View } from 'react-native'
import { getStoreLogoUrl } from '../cards/getStoreLogoUrl'
import { StoreCard } from '../cards/StoreCard'
import { CarouselError } from './CarouselError'
import { CarouselTitle } from './CarouselTitle'
import type { RecommendationQuery } from './services'
import { useFetchStore } from './useRecommendationPages'
import { useReloadOnFocus } from './useReloadOnFocus'

interface StoreCarouselProps extends RecommendationQuery {
  item: ClientRecommendation
  queryId: string
  hasFavorite?: boolean
  gcTime?: number
}

type Context = ReturnType<typeof useFetchStore> & StoreCarouselProps

const StoreCarouselContext = createContext<Context | null>(null)

function StoreCarouselContextProvider({ children, ...carousel }: PropsWithChildren<StoreCarouselProps>) {
  const pages = useFetchStore({ ...carousel, ...carousel.item })
  return <StoreCarouselContext value={{ ...carousel, ...pages }}>{children}</StoreCarouselContext>
}

function useStoreCarouselContext() {
  const context = useContext(StoreCarouselContext)
  if (!context) throw new Error('useStoreCarouselContext must be used within a StoreCarouselContextProvider')
  return context
}

/** A row of recommended stores that reads on as it is scrolled. */
export const StoreCarousel = (props: StoreCarouselProps) => (
  <StoreCarouselContextProvider {...props}>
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

function Loading() {
  const styles = useStyles()
  return (
    <View style={styles.loading}>
      {[0, 1, 2, 3, 4].map((place) => (
        <Skeleton key={place} style={styles.skeleton} />
      ))}
    </View>
  )
}

function Optimal() {
  const styles = useStyles()
  const { data, item, isError, isFetchingNextPage, fetchNext } = useStoreCarouselContext()
  return (
    <View style={styles.block}>
      <CarouselTitle>{item.title}</CarouselTitle>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={data.stores}
        keyExtractor={({ id }) => id}
        renderItem={({ item: store, index }) => (
          <StoreCard image={getStoreLogoUrl(store.logos).url ?? ''} item={store} index={index} itemCarousel={item} />
        )}
        onEndReached={() => {
          if (!isError) fetchNext()
        }}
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

const StoreCarouselUIStates = { Loading, Optimal, Error: CarouselError }

const useStyles = makeStyles((theme) => ({
  loading: {
    flexDirection: 'row',
    gap: theme.Spacing16,
    marginTop: theme.Spacing16,
    marginLeft: theme.Spacing16,
    marginBottom: theme.Spacing24,
  },
  skeleton: { width: theme.Size80, height: theme.Size80 },
  block: { marginTop: theme.Spacing16 },
  list: { flexGrow: 0 },
  row: { gap: theme.Spacing12, paddingHorizontal: theme.Spacing16 },
  more: { flex: 1, alignItems: 'center', justifyContent: 'center' },
}))
