import { Image } from '@kuvo/ui-components-mobile-legacy'
import { KuvoV2Light } from '@kuvo/ui-theme'
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { FlatList, StyleSheet, View } from 'react-native'
import { WINDOW_WIDTH } from '../layout/window'
import { Touchable } from '../Touchable/Touchable'
import { DOTS_SIZE, NavigationDots } from './NavigationDots'
import { usePages } from './usePages'

interface CarouselImage {
  id?: string
  imageUrl?: string
}

interface ImageCarouselProps {
  imageList: CarouselImage[]
  initialIndex?: number
  /** The person turned to this page. */
  onIndexChange?: (index: number) => void
  /** Without it images can't be tapped. */
  onImagePress?: (index: number) => void
}

// A product may show the same picture twice.
const keyOf = ({ id, imageUrl }: CarouselImage, index: number) => id ?? `${index} ${imageUrl}`

/** Pictures as wide as the screen. One without an address shows the placeholder, so that pages and dots agree. */
export function ImageCarousel({ imageList, initialIndex = 0, onIndexChange, onImagePress }: ImageCarouselProps) {
  const { t } = useTranslation('ui-components', { keyPrefix: 'carousel' })
  const count = imageList.length
  const { position, turnTo, listProps } = usePages({ pageWidth: WINDOW_WIDTH, count, onSettle: onIndexChange })

  const firstPage = Math.max(0, Math.min(initialIndex, count - 1))
  const showFirst = useEffectEvent(() => turnTo(firstPage, false))
  // Other pictures begin anew; the same ones in a new list don't.
  const pictures = imageList.map(keyOf).join()
  useEffect(() => showFirst(), [pictures, initialIndex])

  return (
    <View style={styles.carousel}>
      <FlatList
        {...listProps}
        testID="image-carousel"
        // Phones may not scroll yet when the effect runs.
        contentOffset={{ x: firstPage * WINDOW_WIDTH, y: 0 }}
        data={imageList}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => (
          <View style={styles.page}>
            <Touchable
              activeOpacity={0.9}
              disabled={!onImagePress}
              role={onImagePress ? 'button' : 'img'}
              aria-label={t('picture', { number: index + 1, total: count })}
              onPress={() => onImagePress?.(index)}
              style={styles.pressable}
            >
              <Image
                source={{ uri: item.imageUrl }}
                placeholderSize="xxl"
                contentFit="contain"
                style={styles.picture}
              />
            </Touchable>
          </View>
        )}
      />
      <NavigationDots count={count} position={position} style={styles.dots} />
    </View>
  )
}

const styles = StyleSheet.create({
  carousel: { backgroundColor: KuvoV2Light.ColorBackgroundBaseDefault },
  page: { width: WINDOW_WIDTH, alignItems: 'center' },
  // The list clips its pages: the keyboard's ring goes inside.
  pressable: { outlineOffset: -4 },
  picture: { width: WINDOW_WIDTH, height: (WINDOW_WIDTH * 13) / 18 },
  dots: { marginTop: KuvoV2Light.Spacing8, marginBottom: -DOTS_SIZE },
})
