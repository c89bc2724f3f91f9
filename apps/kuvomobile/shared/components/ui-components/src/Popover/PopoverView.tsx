/*
 * Shows a bubble beside an anchor in two measured steps. `PopoverView` waits for the delay, reads
 * the anchor's frame in window coordinates and only then mounts `Bubble`. `Bubble` first lays
 * itself out unseen inside a modal to learn its own size, then asks `placeBubble` for the final
 * spot and appears with the entrance animation. Closing drops the anchor's frame, so each opening
 * measures afresh.
 */
import { elevation, motion } from '@kuvo/ui-theme'
import {
  type ComponentRef,
  isValidElement,
  type ReactElement,
  type ReactNode,
  type RefObject,
  useEffect,
  useRef,
  useState,
} from 'react'
import { useTranslation } from 'react-i18next'
import { Modal, Pressable, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import Animated, { Easing, FadeInDown } from 'react-native-reanimated'
import { type Frame, type Placement, placeBubble, type Size } from './placeBubble'

export interface PopoverViewProps {
  /** What the bubble points at: a reference to a view, or an element that is then drawn here. */
  from?: RefObject<unknown> | ReactElement
  isVisible: boolean
  /** A press beside the bubble, Escape or the back button. */
  onRequestClose?: () => void
  placement?: Placement
  animationConfig?: { delay?: number; duration?: number }
  popoverStyle?: StyleProp<ViewStyle>
  /** Of the layer over the page. */
  backgroundStyle?: StyleProp<ViewStyle>
  /** Moves the anchor down. */
  verticalOffset?: number
  children?: ReactNode
}

const arrowSize = 14

/** A bubble beside its anchor, over everything else. Without an anchor on the screen nothing shows. */
export function PopoverView({ from, isVisible, animationConfig, verticalOffset = 0, ...bubble }: PopoverViewProps) {
  const screen = useWindowDimensions()
  const ownAnchor = useRef<ComponentRef<typeof View>>(null)
  const [anchor, setAnchor] = useState<Frame>()
  // An element is drawn here inside a wrapper that `ownAnchor` can measure; `collapsable={false}`
  // keeps that wrapper as a native view on Android, where a plain one may be flattened away.
  // Anything else is taken for a reference.
  const element = isValidElement(from) ? from : undefined
  const target = element ? ownAnchor : (from as RefObject<unknown> | undefined)
  const delay = animationConfig?.delay ?? 0

  // Measured when the bubble is due, and again when the screen is turned: until then the page stays within reach.
  useEffect(() => {
    if (!isVisible) return
    const timer = setTimeout(() => {
      const view = target?.current as ComponentRef<typeof View> | null | undefined
      // The offset shifts the measured frame, not the page: an anchor at y 100 with an offset of
      // 10 is treated as standing at 110. With no mounted view nothing is measured, and the bubble
      // stays away.
      view?.measureInWindow((x, y, width, height) => setAnchor({ x, y: y + verticalOffset, width, height }))
    }, delay)
    // Closing during the delay, or a new target or screen size, cancels the pending measurement.
    return () => clearTimeout(timer)
  }, [isVisible, target, delay, verticalOffset, screen.width, screen.height])

  // Set while rendering, so the old frame is gone before the next opening and the bubble can't
  // flash in a stale place. It also discards a measurement that arrives after closing. The check
  // on `anchor` ends the extra render after one round.
  if (!isVisible && anchor) setAnchor(undefined)
  return (
    <>
      {element && (
        <View ref={ownAnchor} collapsable={false}>
          {element}
        </View>
      )}
      {isVisible && anchor && (
        <Bubble anchor={anchor} screen={screen} duration={animationConfig?.duration} {...bubble} />
      )}
    </>
  )
}

interface BubbleProps extends Omit<PopoverViewProps, 'from' | 'isVisible' | 'animationConfig' | 'verticalOffset'> {
  anchor: Frame
  screen: Size
  duration?: number
}

/**
 * The key changes once the size is known, which remounts the bubble: the entrance then runs at the
 * final place instead of on the hidden copy. `maxWidth` follows `popoverStyle` and so overrides
 * it: on a screen 390 wide the bubble gets at most 358.
 */
function Bubble({
  anchor,
  screen,
  duration = motion.duration.move,
  placement,
  onRequestClose,
  popoverStyle,
  backgroundStyle,
  children,
}: BubbleProps) {
  const { t } = useTranslation('ui-kit')
  const [size, setSize] = useState<Size>()
  // Until the first layout the size counts as zero. That place is provisional, and `unplaced`
  // hides it.
  const { side, arrow, left, top } = placeBubble(anchor, size ?? { width: 0, height: 0 }, screen, placement)
  const { backgroundColor } = StyleSheet.flatten(popoverStyle) ?? {}
  // `arrow` marks the tip's middle along the edge, so the square starts half its size earlier: 60
  // gives 53.
  const along = arrow - arrowSize / 2
  // Keyed by the bubble's side of the anchor, so the arrow sits on the opposite edge: a bubble on
  // top has it at the bottom. An offset of -6 rather than -7 keeps the turned square's middle one
  // point inside the bubble, leaving no gap at the edge.
  const arrowPlace = {
    top: { bottom: -arrowSize / 2 + 1, left: along },
    bottom: { top: -arrowSize / 2 + 1, left: along },
    left: { right: -arrowSize / 2 + 1, top: along },
    right: { left: -arrowSize / 2 + 1, top: along },
  }[side]
  return (
    <Modal
      transparent
      visible
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onRequestClose}
    >
      <View style={[StyleSheet.absoluteFill, styles.background, backgroundStyle]} />
      <Pressable
        accessibilityLabel={t('close')}
        focusable={false}
        tabIndex={-1}
        onPress={onRequestClose}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.place, { left, top }, !size && styles.unplaced]}>
        <Animated.View
          key={size ? 'shown' : 'measured'}
          accessibilityViewIsModal
          entering={size && entrance.duration(duration)}
          onLayout={({ nativeEvent: { layout } }) => {
            // The remounted copy reports its layout again. Without this comparison each report
            // would store a new object and cause another render; a real change, such as longer
            // content, still places the bubble anew.
            if (layout.width !== size?.width || layout.height !== size.height) setSize(layout)
          }}
          style={[styles.bubble, popoverStyle, { maxWidth: screen.width - 32 }]}
        >
          <View style={[styles.arrow, { backgroundColor }, arrowPlace]} />
          {children}
        </Animated.View>
      </View>
    </Modal>
  )
}

/**
 * Fades in while rising the last 8 points to its place.
 */
const entrance = FadeInDown.withInitialValues({ transform: [{ translateY: 8 }] }).easing(
  Easing.bezier(...motion.curve.enter),
)

const styles = StyleSheet.create({
  background: { backgroundColor: 'black' },
  place: { position: 'absolute' },
  unplaced: { opacity: 0 },
  bubble: { padding: 16, boxShadow: elevation.raised },
  arrow: {
    position: 'absolute',
    width: arrowSize,
    height: arrowSize,
    borderRadius: 3,
    transform: [{ rotate: '45deg' }],
  },
})
