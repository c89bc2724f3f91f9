import type { ClientRecommendation } from '@kuvo/shared-hooks'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Loader } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { createContext, type PropsWithChildren, useContext } from 'react'
import { FlatList, type FlatListProps, type StyleProp, View, type ViewStyle } from 'react-native'
import type { RecommendationQuery } from './services'

export interface CarouselProps extends RecommendationQuery {
  item: ClientRecommendation
  queryId: string
  hasFavorite?: boolean
  gcTime?: number
}

/** Reads a carousel's pages for all that is drawn inside it. */
export function createCarouselContext<Props extends CarouselProps, Pages extends object>(
  name: string,
  useFetch: (carousel: Props & ClientRecommendation) => Pages,
) {
  const Context = createContext<(Props & Pages) | null>(null)
  function ContextProvider({ carousel, children }: PropsWithChildren<{ carousel: Props }>) {
    const pages = useFetch({ ...carousel, ...carousel.item })
    return <Context value={{ ...carousel, ...pages }}>{children}</Context>
  }
  function useCarouselContext() {
    const context = useContext(Context)
    if (!context) throw new Error(`use${name}Context must be used within a ${name}ContextProvider`)
    return context
  }
  return [ContextProvider, useCarouselContext] as const
}

interface CarouselRowProps<Item> extends FlatListProps<Item> {
  isFetchingNextPage: boolean
}

/** From one edge of the screen to the other; what is still on its way shows at its end. */
export function CarouselRow<Item>({ isFetchingNextPage, ...list }: CarouselRowProps<Item>) {
  const styles = useStyles()
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      ListFooterComponent={
        isFetchingNextPage ? (
          <View style={styles.more}>
            <Loader />
          </View>
        ) : undefined
      }
      contentContainerStyle={styles.row}
      style={styles.list}
      {...list}
    />
  )
}

interface CarouselSkeletonProps {
  count: number
  block: { width: number; height: number }
  style?: StyleProp<ViewStyle>
}

export function CarouselSkeleton({ count, block, style }: CarouselSkeletonProps) {
  const styles = useStyles()
  return (
    <View style={[styles.loading, style]}>
      {Array.from({ length: count }, (_, place) => (
        <Skeleton key={place} colorScheme="neutral_strong" style={block} />
      ))}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  loading: {
    flexDirection: 'row',
    gap: theme.Spacing16,
    marginTop: theme.Spacing16,
    marginLeft: theme.Spacing16,
    marginBottom: theme.Spacing24,
  },
  // Room for the cards' shadows.
  list: { flexGrow: 0, marginVertical: -theme.Spacing16 },
  row: { gap: theme.Spacing12, paddingVertical: theme.Spacing16, paddingHorizontal: theme.Spacing16 },
  more: { flex: 1, alignItems: 'center', justifyContent: 'center' },
}))
