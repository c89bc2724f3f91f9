/*
 * Shows a bubble with an optional title, description and button beside the wrapped children. The
 * parent owns `visible`: the tooltip keeps no open state and only reports through `onDismiss` or
 * the button's action. While open, `AnchoredBubble` measures the wrapper, lays a tinted backdrop
 * over the page and draws a second copy of the children above it at the measured place.
 */
import { AnchoredBubble, outOfReach } from '@kuvo/ui-primitives'
import { borderRadius, colors, spacing, withAlpha } from '@kuvo/ui-theme'
import { type ComponentRef, type ReactNode, useRef } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Button } from '../button/Button'
import { Text } from '../text/Text'

export interface TooltipProps {
  visible: boolean
  /** Closed without the action: a press outside, Escape or the back button. */
  onDismiss?: () => void
  placement?: 'top' | 'bottom'
  title?: string
  description?: string
  /**
   * Pressing the button calls `action` alone, not `onDismiss`; the bubble stays until the parent
   * turns `visible` off.
   */
  cta?: { label: string; action: () => void }
  /**
   * When false, a press beside the bubble does nothing, but Escape and the back button still call
   * `onDismiss`.
   */
  closeOnBackgroundPress?: boolean
  allowChildInteraction?: boolean
  parentWrapperStyle?: StyleProp<ViewStyle>
  /** What the bubble points at. */
  children?: ReactNode
}

export function Tooltip({
  visible,
  onDismiss,
  placement = 'top',
  title,
  description,
  cta,
  closeOnBackgroundPress = true,
  allowChildInteraction = false,
  parentWrapperStyle,
  children,
}: TooltipProps) {
  // Points at the wrapper, which has `collapsable={false}` because Android may otherwise flatten a
  // plain view away and leave nothing to measure.
  const anchor = useRef<ComponentRef<typeof View>>(null)
  return (
    <View ref={anchor} collapsable={false} style={parentWrapperStyle}>
      {children}
      <AnchoredBubble
        anchor={anchor}
        isVisible={visible}
        onRequestClose={onDismiss}
        isClosedByPressBeside={closeOnBackgroundPress}
        placement={placement}
        backdropStyle={styles.light}
        lit={
          allowChildInteraction ? (
            <View style={styles.anchor}>{children}</View>
          ) : (
            <View {...outOfReach()} style={styles.inertAnchor}>
              {children}
            </View>
          )
        }
        style={styles.bubble}
      >
        {title ? <Text.Title>{title}</Text.Title> : null}
        {description ? <Text.Body intensity="weak">{description}</Text.Body> : null}
        {cta && (
          <View style={styles.action}>
            <Button.Primary size="sm" onPress={cta.action}>
              {cta.label}
            </Button.Primary>
          </View>
        )}
      </AnchoredBubble>
    </View>
  )
}

/**
 * With "box-none" the lit copy's wrapper ignores touches while the children still get theirs;
 * "none" shuts out both.
 */
const styles = StyleSheet.create({
  light: { backgroundColor: withAlpha(colors.orange[100], 0.55) },
  anchor: { flex: 1, pointerEvents: 'box-none' },
  inertAnchor: { flex: 1, pointerEvents: 'none' },
  bubble: { width: 300, gap: spacing[1], borderRadius: borderRadius.lg, backgroundColor: colors.neutral[50] },
  action: { flexDirection: 'row', marginTop: spacing[2] },
})
