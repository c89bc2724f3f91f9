import { LogoSymbol } from '@kuvo/ui-icons'
import { useReducedMotion } from '@kuvo/ui-theme'
import { useIsFocused } from '@react-navigation/native'
import { type ReactElement, use, useState } from 'react'
import { View } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated, { interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import type { ValuePropSlide } from '../config/ValuePropCarouselConfig'
import { CAROUSEL_LOCAL_IMAGES } from '../images/CAROUSEL_LOCAL_IMAGES'
import { buildColorInterpolationRanges } from './buildColorInterpolationRanges'
import { CarouselIndicators } from './CarouselIndicators'
import { CarouselSlide } from './CarouselSlide'
import { type CarouselPlace, nowhere, SHORT, useCarouselStyles } from './carouselPlace'
import { useIsScreenReaderOn } from './useIsScreenReaderOn'
import { useRotation } from './useRotation'
import { useSlides } from './useSlides'

export interface CarouselProps {
  items: ValuePropSlide[]
  /** Remote pictures by their address. */
  images: Record<string, string | undefined>
  autoRotationIntervalMs: number
  onSlideChange: (index: number) => void
  onManualNavigation: () => void
  onPause: () => void
  /** Where it stood before it could move. */
  first?: CarouselPlace
}

/** What the app is good for, one promise at a time. */
export function Carousel({ items, images, autoRotationIntervalMs, first = nowhere, ...marks }: CarouselProps) {
  const styles = useCarouselStyles()
  const insetTop = use(SafeAreaInsetsContext)?.top ?? 0
  const [height, setHeight] = useState(first.height)
  const [area, setArea] = useState(first.area)
  // On a short phone the words need the room.
  const isShort = height - insetTop < SHORT
  const slides = useSlides({
    count: items.length,
    first: first.index,
    width: area.width,
    onChange: marks.onSlideChange,
    onManualChange: marks.onManualNavigation,
    onHold: marks.onPause,
  })
  const { position, activeIndex } = slides

  // Words that move on by themselves are of no use to whoever listens to them, or can't bear the movement.
  const isStill = [useReducedMotion(), useIsScreenReaderOn(), !useIsFocused()].includes(true)
  const count = items.length
  const isPaused = slides.isHeld || isStill || count < 2
  useRotation({ activeIndex, intervalMs: autoRotationIntervalMs, isPaused, onElapsed: slides.showNext })

  const { inputRange, outputColors } = buildColorInterpolationRanges(items)
  const background = useAnimatedStyle(() => {
    const place = ((position.get() % count) + count) % count
    return { backgroundColor: interpolateColor(place, inputRange, outputColors) }
  })

  return (
    <Animated.View
      style={[styles.container, { paddingTop: insetTop }, background]}
      onLayout={({ nativeEvent: { layout } }) => setHeight(layout.height)}
    >
      <View style={[styles.logo, isShort && styles.logoShort]}>
        <LogoSymbol testID="logo-image" isInverted width={isShort ? 30 : 60} />
      </View>
      {count > 1 && (
        <CarouselIndicators
          count={count}
          activeIndex={activeIndex}
          autoRotationIntervalMs={autoRotationIntervalMs}
          isPaused={isPaused}
          onPress={slides.show}
        />
      )}
      <GestureDetector gesture={slides.pan}>
        <View
          aria-live={isPaused ? 'polite' : 'off'}
          style={styles.slides}
          onLayout={({ nativeEvent: { layout } }) => setArea({ width: layout.width, height: layout.height })}
        >
          {height > 0 &&
            area.width > 0 &&
            items.map((item, index) => (
              <Place
                key={item.id}
                index={index}
                count={count}
                width={area.width}
                position={position}
                isActive={index === activeIndex}
              >
                <CarouselSlide
                  item={item}
                  imageSource={images[item.imageUrl] ?? CAROUSEL_LOCAL_IMAGES[item.id]}
                  {...area}
                />
              </Place>
            ))}
        </View>
      </GestureDetector>
    </Animated.View>
  )
}

interface PlaceProps {
  index: number
  count: number
  width: number
  position: SharedValue<number>
  isActive: boolean
  children: ReactElement
}

/** Keeps a slide where it belongs: to the left or the right of the one that shows, whichever is nearer. */
function Place({ index, count, width, position, isActive, children }: PlaceProps) {
  const place = useAnimatedStyle(() => {
    const ahead = (((index - position.get()) % count) + count) % count
    return { transform: [{ translateX: (ahead > count / 2 ? ahead - count : ahead) * width }] }
  })
  return (
    <Animated.View
      aria-hidden={!isActive}
      importantForAccessibility={isActive ? 'auto' : 'no-hide-descendants'}
      style={[{ position: 'absolute', top: 0, left: 0 }, place]}
    >
      {children}
    </Animated.View>
  )
}
