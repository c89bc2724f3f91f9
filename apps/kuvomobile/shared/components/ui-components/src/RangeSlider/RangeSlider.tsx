/*
 * Lets two thumbs choose a low and a high value on one track. Each value exists twice: as a number
 * for the owner, and as a place from 0 to 1 in a shared value, so that a drag moves the thumb
 * without waiting for a render. A thumb sends places while dragged; `report` passes on the rounded
 * values, and `release` settles the thumbs and announces the end. The owner's values flow back
 * into the places only while no thumb is held.
 */
import { makeStyles } from '@kuvo/ui-theme'
import { type ComponentProps, type ReactNode, useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { Thumb, thumbSize } from './Thumb'

interface RangeSliderProps extends ComponentProps<typeof View> {
  min: number
  max: number
  /** The thumbs' values; the range's ends unless given. */
  low?: number
  high?: number
  /** The values lie this far apart. */
  step?: number
  disabled?: boolean
  /** Draws the label of the thumb that is being moved. */
  renderLabel?: (value: number) => ReactNode
  /** While a thumb moves. */
  onChange?: (low: number, high: number) => void
  /** Once it has been let go. */
  onChangeEnd?: (low: number, high: number) => void
}

function Root({
  min,
  max,
  low: givenLow,
  high: givenHigh,
  step = 1,
  disabled = false,
  renderLabel,
  onChange,
  onChangeEnd,
  style,
  ...rest
}: RangeSliderProps) {
  const { t } = useTranslation('ui-components', { keyPrefix: 'range' })
  const styles = useStyles()
  const [trackWidth, setTrackWidth] = useState(0)
  const isHeld = useRef(false)
  // A range whose ends are equal would otherwise divide by zero in `placeOf`.
  const range = max - min || 1
  // The low value is put within the range first, and the high one is then held at or above it: 80
  // and 30 in a range of 0 to 100 become 80 and 80.
  const low = Math.min(max, Math.max(min, givenLow ?? min))
  const high = Math.max(low, Math.min(max, givenHigh ?? max))
  const placeOf = (value: number) => (value - min) / range
  const lowPlace = useSharedValue(placeOf(low))
  const highPlace = useSharedValue(placeOf(high))
  // The pair last reported or received. A ref, because moves can follow each other before the
  // owner has rendered the new values.
  const latest = useRef({ low, high })

  // A thumb under the finger is ahead of the owner's values.
  useEffect(() => {
    if (isHeld.current) return
    latest.current = { low, high }
    lowPlace.set((low - min) / range)
    highPlace.set((high - min) / range)
  }, [low, high, min, range, lowPlace, highPlace])

  // Takes one end and keeps the other from `latest`. Many places round to the same value, so an
  // unchanged pair is dropped and `onChange` isn't called for every bit of movement.
  function report(change: { low: number } | { high: number }) {
    const next = { ...latest.current, ...change }
    if (next.low === latest.current.low && next.high === latest.current.high) return
    latest.current = next
    onChange?.(next.low, next.high)
  }
  // Reads `latest` rather than the props, which may still be behind. `onChangeEnd` is called even
  // if the values ended where they began.
  function release() {
    isHeld.current = false
    // The finger stood between two values.
    lowPlace.set(placeOf(latest.current.low))
    highPlace.set(placeOf(latest.current.high))
    onChangeEnd?.(latest.current.low, latest.current.high)
  }
  // Steps count from `min`, and `max` stays reachable even off the grid: from 0 to 95 by 10, place
  // 0.5 gives 50, and place 1 rounds to 100 but is cut to 95.
  const valueAt = (place: number) => Math.min(max, min + Math.round((place * range) / step) * step)

  // The stride is about a twentieth of the range in whole steps, but at least one: a range of 100
  // moves by 5 with steps of 1, and by 30 with steps of 30.
  const thumb = {
    trackWidth,
    disabled,
    stride: Math.max(step, Math.round(range / 20 / step) * step),
    onRelease: release,
  }
  // Runs from the middle of one thumb to the middle of the other, hence the half thumb added on
  // the left.
  const lit = useAnimatedStyle(() => ({
    left: thumbSize / 2 + lowPlace.get() * trackWidth,
    width: (highPlace.get() - lowPlace.get()) * trackWidth,
  }))

  // A key press or a screen reader's action is a whole move at once. The report must come first,
  // as `release` places the thumbs by what it stored.
  function adjust(change: { low: number } | { high: number }) {
    report(change)
    release()
  }

  // The track is a thumb narrower than the slider: 328 leaves 300, so place 0.5 puts a thumb's
  // left edge at 150 and its middle at 164. The high thumb is drawn later and lies on top, except
  // when the low one is past the middle: with both at the far end only the low one can move.
  return (
    <View
      {...rest}
      onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width - thumbSize)}
      style={[styles.slider, style]}
    >
      <View style={styles.track} />
      <Animated.View style={[styles.lit, disabled && styles.disabled, lit]} />
      <Thumb
        {...thumb}
        name={t('low')}
        value={low}
        least={min}
        most={high}
        place={lowPlace}
        leastPlace={0}
        mostPlace={placeOf(high)}
        isOnTop={placeOf(low) > 0.5}
        label={renderLabel?.(low)}
        onMove={(place) => {
          // Marked before reporting, so that the render caused by `onChange` can't pull the thumb
          // back from the finger.
          isHeld.current = true
          report({ low: valueAt(place) })
        }}
        onAdjust={(value) => adjust({ low: value })}
      />
      <Thumb
        {...thumb}
        name={t('high')}
        value={high}
        least={low}
        most={max}
        place={highPlace}
        leastPlace={placeOf(low)}
        mostPlace={1}
        label={renderLabel?.(high)}
        onMove={(place) => {
          isHeld.current = true
          report({ high: valueAt(place) })
        }}
        onAdjust={(value) => adjust({ high: value })}
      />
    </View>
  )
}

export const RangeSlider = { Root }

const useStyles = makeStyles((theme) => ({
  slider: { height: thumbSize, justifyContent: 'center' },
  track: {
    position: 'absolute',
    left: thumbSize / 2,
    right: thumbSize / 2,
    height: 4,
    borderRadius: 2,
    backgroundColor: theme.ColorBackgroundBaseStronger,
  },
  lit: { position: 'absolute', height: 4, backgroundColor: theme.ColorBackgroundPrimaryDefault },
  disabled: { backgroundColor: theme.ColorBorderBaseDefault },
}))
