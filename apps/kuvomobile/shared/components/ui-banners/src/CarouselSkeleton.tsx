import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { StyleSheet, View } from 'react-native'
import { BANNER_HEIGHT } from './drawing/Banner'

/** Three banners to be, of which the one in the middle fills the page. */
export const CarouselSkeleton = () => (
  <View testID="carousel-skeleton" style={styles.strip}>
    {['before', 'shown', 'after'].map((place) => (
      <Skeleton key={place} colorScheme="neutral_strong" style={styles.block} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', gap: 12, marginLeft: -345, overflow: 'hidden' },
  block: { width: 360, height: BANNER_HEIGHT, flexShrink: 0 },
})
