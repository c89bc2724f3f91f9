import { arrival, elevation, LivingView, motion, useReducedMotion } from '@kuvo/ui-theme'
import { type ComponentRef, type ReactNode, type RefObject, useEffect, useState } from 'react'
import { Modal, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { DialogName } from '../press/DialogName'
import { PageBehind } from '../press/PageBehind'
import { InHintLayer, useHasHintLayer } from './HintLayer'
import { type Frame, type Placement, placeBubble, type Size } from './placeBubble'

interface BubbleProps {
  /** A press beside the bubble, Escape or the back button. */
  onRequestClose?: () => void
  isClosedByPressBeside?: boolean
  /** The page stays within reach, where it has a `HintLayer`. */
  isLight?: boolean
  placement?: Placement
  /** How long it takes to appear, in milliseconds. */
  duration?: number
  /** The arrow takes the background colour. */
  style?: StyleProp<ViewStyle>
  /** Of the layer over the page; there is none to see without it. */
  backdropStyle?: StyleProp<ViewStyle>
  /** Drawn over that layer, in the anchor's place. */
  lit?: ReactNode
  children?: ReactNode
}

export interface AnchoredBubbleProps extends BubbleProps {
  /** What the bubble points at. While no view is there, nothing shows. */
  anchor?: RefObject<unknown>
  isVisible: boolean
  /** Until then the page stays within reach. */
  delay?: number
  /** Moves the anchor down. */
  verticalOffset?: number
}

/** A bubble beside a view, over everything else. */
export function AnchoredBubble({ anchor, isVisible, delay = 0, verticalOffset = 0, ...bubble }: AnchoredBubbleProps) {
  const screen = useWindowDimensions()
  const [isDue, setIsDue] = useState(false)
  const [frame, setFrame] = useState<Frame>()

  // The anchor also moves when the screen is turned.
  useEffect(() => {
    if (!isVisible) return
    const timer = setTimeout(() => {
      const view = anchor?.current as ComponentRef<typeof View> | null | undefined
      setIsDue(Boolean(view))
      view?.measureInWindow((x, y, width, height) => setFrame({ x, y: y + verticalOffset, width, height }))
    }, delay)
    return () => clearTimeout(timer)
  }, [isVisible, anchor, delay, verticalOffset, screen.width, screen.height])

  if (!isVisible && isDue) {
    setIsDue(false)
    setFrame(undefined)
  }
  return isVisible && isDue && <Bubble frame={frame} screen={screen} {...bubble} />
}

const unmeasured = { x: 0, y: 0, width: 0, height: 0 }
const arrowSize = 14

function Bubble({
  frame,
  screen,
  onRequestClose,
  isClosedByPressBeside = true,
  isLight = false,
  placement,
  duration = motion.duration.move,
  style,
  backdropStyle,
  lit,
  children,
}: BubbleProps & { frame?: Frame; screen: Size }) {
  const isStill = useReducedMotion()
  const isInLayer = useHasHintLayer() && isLight
  const [size, setSize] = useState<Size>()
  const isPlaced = frame && size
  const { side, arrow, left, top } = placeBubble(frame ?? unmeasured, size ?? unmeasured, screen, placement)
  const { backgroundColor } = StyleSheet.flatten(style) ?? {}
  const along = arrow - arrowSize / 2
  const across = 1 - arrowSize / 2
  const arrowPlace = {
    top: { bottom: across, left: along },
    bottom: { top: across, left: along },
    left: { right: across, top: along },
    right: { left: across, top: along },
  }[side]
  const onPressBeside = isClosedByPressBeside ? onRequestClose : undefined
  const bubble = (
    <View style={[styles.place, { left, top }, !isPlaced && styles.unplaced]}>
      <LivingView
        accessibilityViewIsModal={!isInLayer}
        accessibilityLiveRegion={isInLayer ? 'polite' : undefined}
        onAccessibilityEscape={onRequestClose}
        onLayout={({ nativeEvent: { layout } }) => {
          if (layout.width !== size?.width || layout.height !== size.height) setSize(layout)
        }}
        style={[
          styles.bubble,
          style,
          { maxWidth: screen.width - 32 },
          isPlaced && !isStill && [arrival, { animationDuration: duration }],
        ]}
      >
        <View style={[styles.arrow, { backgroundColor }, arrowPlace]} />
        {children}
      </LivingView>
    </View>
  )
  if (isInLayer) return <InHintLayer onPressBeside={onPressBeside}>{bubble}</InHintLayer>
  return (
    <Modal
      transparent
      visible
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onRequestClose}
    >
      <PageBehind onPress={onPressBeside} style={backdropStyle} />
      {lit && frame && (
        <View style={[styles.lit, { left: frame.x, top: frame.y, width: frame.width, height: frame.height }]}>
          {lit}
        </View>
      )}
      {bubble}
      <DialogName content={children} />
    </Modal>
  )
}

const styles = StyleSheet.create({
  lit: { position: 'absolute', pointerEvents: 'box-none' },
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
