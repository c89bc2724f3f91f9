/*
 * Draws the queue of the nearest provider as a column over the content, fixed to the lower edge.
 * Each entry becomes a `Toast`, the newest lowest, and the context's offset lifts the whole column
 * when a keyboard or a screen needs the room.
 */
import { makeStyles, motion } from '@kuvo/ui-theme'
import { type ComponentProps, use } from 'react'
import Animated, { css } from 'react-native-reanimated'
import { Toast } from './Toast'
import { ToastsContext } from './ToastsContext'

/**
 * `style` comes last, so a caller can override even `bottom`.
 */
export function ToastManager({ style, ...rest }: ComponentProps<typeof Animated.View>) {
  const styles = useStyles()
  const { toasts, keyboardBottomOffset } = use(ToastsContext)
  // `key` and not `id` tells the toasts apart for React, as two entries may share an `id`. An
  // undefined `isVisible`, `duration` or `variant` falls back to the default in `Toast`.
  return (
    <Animated.View {...rest} style={[styles.column, moves.withKeyboard, { bottom: keyboardBottomOffset }, style]}>
      {toasts.map(({ key, id, message, isVisible, onExitComplete, duration, variant }) => (
        <Toast
          key={key}
          testID={`toast-${id}`}
          id={id}
          message={message}
          isVisible={isVisible}
          onExitComplete={onExitComplete}
          duration={duration}
          variant={variant}
        />
      ))}
    </Animated.View>
  )
}

const useStyles = makeStyles((theme) => ({
  column: {
    position: 'absolute',
    left: theme.Spacing24,
    right: theme.Spacing24,
    zIndex: 1,
    // What lies between and beside the toasts stays within reach.
    pointerEvents: 'box-none',
  },
}))

/**
 * Lets the column glide to a new `bottom` instead of jumping.
 */
const moves = css.create({
  withKeyboard: { transitionProperty: 'bottom', transitionDuration: motion.duration.move },
})
