import { borderRadius, colors, elevation, spacing, withAlpha } from '@kuvo/ui-theme'
import { type ComponentRef, type ReactNode, useLayoutEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Modal, Pressable, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { Button } from '../button/Button'
import { Text } from '../text/Text'

export interface TooltipProps {
  visible: boolean
  /** Closed without the action: a press outside, Escape or the back button. */
  onDismiss?: () => void
  placement?: 'top' | 'bottom'
  title?: string
  description?: string
  cta?: { label: string; action: () => void }
  closeOnBackgroundPress?: boolean
  allowChildInteraction?: boolean
  parentWrapperStyle?: StyleProp<ViewStyle>
  /** What the bubble points at. */
  children?: ReactNode
}

interface Frame {
  x: number
  y: number
  width: number
  height: number
}

const arrow = 14
const margin = spacing[4]

export function Tooltip({ visible, parentWrapperStyle, children, ...bubble }: TooltipProps) {
  const anchor = useRef<ComponentRef<typeof View>>(null)
  const [frame, setFrame] = useState<Frame>()
  const { width, height } = useWindowDimensions()

  // The anchor also moves when the screen is turned.
  useLayoutEffect(() => {
    if (!visible) return
    anchor.current?.measureInWindow((x, y, width, height) => setFrame({ x, y, width, height }))
  }, [visible, width, height])

  return (
    <View ref={anchor} collapsable={false} style={parentWrapperStyle}>
      {children}
      {visible && (
        <Bubble frame={frame} {...bubble}>
          {children}
        </Bubble>
      )}
    </View>
  )
}

interface BubbleProps extends Omit<TooltipProps, 'visible' | 'parentWrapperStyle'> {
  frame?: Frame
}

function Bubble({
  frame,
  onDismiss,
  placement = 'top',
  title,
  description,
  cta,
  closeOnBackgroundPress = true,
  allowChildInteraction = false,
  children,
}: BubbleProps) {
  const { t } = useTranslation('ui-kit')
  const screen = useWindowDimensions()
  const width = Math.min(300, screen.width - 2 * margin)
  const at = frame ?? { x: screen.width / 2, y: screen.height / 2, width: 0, height: 0 }
  const center = at.x + at.width / 2
  const left = Math.min(Math.max(center - width / 2, margin), screen.width - width - margin)
  const isAbove = placement === 'top'
  const place = isAbove ? { bottom: screen.height - at.y + arrow } : { top: at.y + at.height + arrow }

  return (
    <Modal
      transparent
      visible
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onDismiss}
    >
      <Pressable
        accessibilityLabel={t('close')}
        disabled={!closeOnBackgroundPress}
        onPress={onDismiss}
        style={styles.light}
      />
      {frame && (
        <View
          style={{
            position: 'absolute',
            left: at.x,
            top: at.y,
            width: at.width,
            height: at.height,
            pointerEvents: allowChildInteraction ? 'box-none' : 'none',
          }}
        >
          {children}
        </View>
      )}
      <View accessibilityViewIsModal style={[styles.bubble, place, { left, width }, !frame && styles.unplaced]}>
        <View
          style={[styles.arrow, isAbove ? styles.pointsDown : styles.pointsUp, { left: center - left - arrow / 2 }]}
        />
        {title ? <Text.Title>{title}</Text.Title> : null}
        {description ? <Text.Body intensity="weak">{description}</Text.Body> : null}
        {cta && (
          <View style={styles.action}>
            <Button.Primary size="sm" onPress={cta.action}>
              {cta.label}
            </Button.Primary>
          </View>
        )}
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  light: { ...StyleSheet.absoluteFill, backgroundColor: withAlpha(colors.orange[100], 0.55) },
  bubble: {
    position: 'absolute',
    padding: spacing[4],
    gap: spacing[1],
    borderRadius: borderRadius.lg,
    backgroundColor: colors.neutral[50],
    boxShadow: elevation.raised,
  },
  unplaced: { opacity: 0 },
  arrow: {
    position: 'absolute',
    width: arrow,
    height: arrow,
    borderRadius: 3,
    backgroundColor: colors.neutral[50],
    transform: [{ rotate: '45deg' }],
  },
  pointsDown: { bottom: -arrow / 2 + 1 },
  pointsUp: { top: -arrow / 2 + 1 },
  action: { flexDirection: 'row', marginTop: spacing[2] },
})
