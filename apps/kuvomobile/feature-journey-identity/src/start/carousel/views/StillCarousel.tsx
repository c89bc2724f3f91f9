import { LogoSymbol } from '@kuvo/ui-icons'
import { use, useRef } from 'react'
import { View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { CAROUSEL_LOCAL_IMAGES } from '../images/CAROUSEL_LOCAL_IMAGES'
import { colorOf } from './buildColorInterpolationRanges'
import type { CarouselProps } from './Carousel'
import { CarouselIndicators } from './CarouselIndicators'
import { CarouselSlide } from './CarouselSlide'
import { type CarouselPlace, SHORT, useCarouselStyles } from './carouselPlace'

interface StillCarouselProps extends CarouselProps {
  place: CarouselPlace
  onPlace: (change: Partial<CarouselPlace>) => void
  /** A finger came to the slides, or left them. */
  onHold: (isHeld: boolean) => void
}

const SWIPE = 40

/** The carousel before it can move: one slide, and the bars already lead to the others. */
export function StillCarousel({
  items,
  images,
  autoRotationIntervalMs,
  onManualNavigation,
  onSlideChange,
  place,
  onPlace,
  onHold,
}: StillCarouselProps) {
  const styles = useCarouselStyles()
  const insetTop = use(SafeAreaInsetsContext)?.top ?? 0
  const isShort = place.height > 0 && place.height - insetTop < SHORT
  const item = items[place.index]

  const touchedAt = useRef(0)

  function show(index: number) {
    if (index === place.index) return
    onPlace({ index })
    onManualNavigation()
    onSlideChange(index)
  }

  /** A swipe already turns the page, only without the movement. */
  function turn(moved: number) {
    if (Math.abs(moved) < SWIPE) return
    show((place.index - Math.sign(moved) + items.length) % items.length)
  }

  return (
    <View
      style={[styles.container, { paddingTop: insetTop, backgroundColor: colorOf(item) }]}
      onLayout={({ nativeEvent: { layout } }) => onPlace({ height: layout.height })}
    >
      <View style={[styles.logo, isShort && styles.logoShort]}>
        <LogoSymbol testID="logo-image" isInverted width={isShort ? 30 : 60} />
      </View>
      {items.length > 1 && (
        <CarouselIndicators
          count={items.length}
          activeIndex={place.index}
          autoRotationIntervalMs={autoRotationIntervalMs}
          isPaused
          onPress={show}
        />
      )}
      <View
        style={styles.slides}
        onStartShouldSetResponder={() => items.length > 1}
        onResponderGrant={({ nativeEvent }) => {
          touchedAt.current = nativeEvent.pageX
          onHold(true)
        }}
        onResponderRelease={({ nativeEvent }) => {
          turn(nativeEvent.pageX - touchedAt.current)
          onHold(false)
        }}
        onResponderTerminate={() => onHold(false)}
        onLayout={({ nativeEvent: { layout } }) => onPlace({ area: { width: layout.width, height: layout.height } })}
      >
        {item && place.height > 0 && place.area.width > 0 && (
          <CarouselSlide
            item={item}
            imageSource={images[item.imageUrl] ?? CAROUSEL_LOCAL_IMAGES[item.id]}
            {...place.area}
          />
        )}
      </View>
    </View>
  )
}
