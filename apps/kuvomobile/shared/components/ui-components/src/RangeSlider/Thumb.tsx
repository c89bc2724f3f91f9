import { TouchArea } from '@kuvo/ui-primitives'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler'
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { adjustByKeyboard } from './adjustByKeyboard'

export const thumbSize = 28

export interface ThumbProps {
  name: string
  value: number
  /** The values that it may take beside its neighbour. */
  least: number
  most: number
  /** Where the thumbs stand on the track, from 0 to 1. */
  place: SharedValue<number>
  leastPlace: number
  mostPlace: number
  trackWidth: number
  /** Of two thumbs in one place, the one that can still move must be the one that is touched. */
  isOnTop?: boolean
  disabled: boolean
  /** For the arrow keys and screen readers. */
  stride: number
  label?: ReactNode
  /** Hears a place while a finger moves it, and a value otherwise. */
  onMove: (place: number) => void
  onRelease: () => void
  onAdjust: (value: number) => void
}

export function Thumb({
  name,
  value,
  least,
  most,
  place,
  leastPlace,
  mostPlace,
  trackWidth,
  isOnTop = false,
  disabled,
  stride,
  label,
  onMove,
  onRelease,
  onAdjust,
}: ThumbProps) {
  const styles = useStyles()
  const [isHeld, setIsHeld] = useState(false)
  const start = useSharedValue(0)

  const hold = () => setIsHeld(true)
  const release = () => {
    setIsHeld(false)
    onRelease()
  }
  const gesture = usePanGesture({
    enabled: !disabled,
    // Up and down belong to the page.
    activeOffsetX: [-4, 4],
    failOffsetY: [-12, 12],
    hitSlop: 10,
    onActivate: () => {
      'worklet'
      start.set(place.get())
      scheduleOnRN(hold)
    },
    onUpdate: ({ translationX }) => {
      'worklet'
      const next = Math.min(mostPlace, Math.max(leastPlace, start.get() + translationX / trackWidth))
      if (next === place.get()) return
      place.set(next)
      scheduleOnRN(onMove, next)
    },
    onDeactivate: () => {
      'worklet'
      scheduleOnRN(release)
    },
  })

  const adjust = (by: 1 | -1) => onAdjust(Math.min(most, Math.max(least, value + by * stride)))
  const position = useAnimatedStyle(() => ({ transform: [{ translateX: place.get() * trackWidth }] }))

  // At the track's ends the label leans inwards, so that it stays on the screen.
  const inside = useAnimatedStyle(() => ({ transform: [{ translateX: (0.5 - place.get()) * 2 * thumbSize }] }))

  return (
    <Animated.View style={[styles.place, position, { zIndex: isOnTop ? 1 : 0 }]}>
      {isHeld && label && <Animated.View style={[styles.label, inside]}>{label}</Animated.View>}
      <GestureDetector gesture={gesture}>
        <View
          accessible
          role="slider"
          aria-label={name}
          aria-valuemin={least}
          aria-valuemax={most}
          aria-valuenow={value}
          aria-disabled={disabled}
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={({ nativeEvent }) => adjust(nativeEvent.actionName === 'increment' ? 1 : -1)}
          {...(!disabled && adjustByKeyboard(adjust))}
          style={[styles.thumb, disabled && styles.disabled]}
        >
          <TouchArea />
        </View>
      </GestureDetector>
    </Animated.View>
  )
}

const useStyles = makeStyles((theme) => ({
  place: { position: 'absolute', left: 0, top: 0, width: thumbSize, height: thumbSize },
  // Wider than the thumb, so that a long amount stays on one line over its middle.
  label: { position: 'absolute', bottom: thumbSize + 8, left: -100, right: -100, alignItems: 'center' },
  thumb: {
    width: thumbSize,
    height: thumbSize,
    borderWidth: 2,
    borderRadius: thumbSize / 2,
    borderColor: theme.ColorBackgroundPrimaryDefault,
    backgroundColor: theme.ColorBackgroundBaseDefault,
    boxShadow: elevation.card,
  },
  disabled: { borderColor: theme.ColorBorderBaseDefault },
}))
