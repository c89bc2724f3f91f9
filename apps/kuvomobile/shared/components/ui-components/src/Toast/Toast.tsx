/*
 * Draws one toast and runs its life: it enters when mounted, leaves after `duration` or as soon as
 * `isVisible` turns false, and then draws nothing. The effects here decide when, while
 * `useAnimatedToast` moves it, tracks its height and reports the end through `onExitComplete`. The
 * queue's entry isn't touched from here.
 */
import { Card, Typography } from '@kuvo/ui-components-mobile-legacy'
import { announce } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { type ComponentProps, isValidElement, type ReactNode, useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import { TemporaryColors } from '../constants'
import { ToastVariant } from './ToastVariant'
import { useAnimatedToast } from './useAnimatedToast'

interface ToastProps extends Omit<ComponentProps<typeof Animated.View>, 'id'> {
  id: string
  message: ReactNode
  variant?: ToastVariant
  /** In milliseconds. */
  duration?: number
  isVisible?: boolean
  onExitComplete?: () => void
}

export function Toast({
  id,
  message,
  variant = ToastVariant.default,
  duration = 3000,
  isVisible = true,
  onExitComplete,
  ...rest
}: ToastProps) {
  const styles = useStyles()
  const { animatedStyle, hasExited, setToastHeight, enteringAnimation, exitingAnimation } = useAnimatedToast({
    onExitComplete,
  })

  // An effect event reads the latest props without being a dependency, so a new `message` neither
  // replays the entrance nor restarts the timer. Only texts are announced here, not elements.
  const enter = useEffectEvent(() => {
    enteringAnimation()
    if (typeof message === 'string') announce(message)
  })
  const leave = useEffectEvent(exitingAnimation)

  // A new `id` or `duration` plays the entrance again and starts a full wait. The cleanup stops
  // the old timer, also when the toast unmounts early.
  useEffect(() => {
    enter()
    const timer = setTimeout(() => leave(), duration)
    return () => clearTimeout(timer)
  }, [id, duration])

  // Must stay below the entrance effect. Effects run in order, and entering resets the mark that
  // the toast is leaving, so the other way round a toast mounted with `isVisible` false would stay
  // until its timer. That timer may still fire after this, but a second leave does nothing.
  useEffect(() => {
    if (!isVisible) leave()
  }, [isVisible])

  if (hasExited) return null
  // The inner view reports its natural height, and the outer one is animated towards it. Measuring
  // the outer view would feed the animated height back into itself.
  return (
    <Animated.View
      role={variant === 'error' ? 'alert' : 'status'}
      aria-live="polite"
      {...rest}
      style={[styles.toast, animatedStyle, rest.style]}
    >
      <View onLayout={setToastHeight} style={styles.place}>
        <Card rounded={12} style={[styles.card, styles[variant]]}>
          <Message variant={variant}>{message}</Message>
        </Card>
      </View>
    </Animated.View>
  )
}

/**
 * An element brings its own look and gets no text style from here. Anything else that isn't a
 * string, such as a number or a list, draws nothing inside the card.
 */
function Message({ variant, children }: { variant: ToastVariant; children: ReactNode }) {
  const styles = useStyles()
  if (isValidElement(children)) return children
  if (typeof children !== 'string') return null
  // White can be read on the dark card only.
  const color = variant === 'default' ? 'ColorTextInvertDefault' : 'ColorTextBaseStrong'
  return (
    <Typography variant="TitleSmDefault" color={color} style={styles.text}>
      {children}
    </Typography>
  )
}

const useStyles = makeStyles((theme) => ({
  // While the toast grows, its content stands on the lower edge.
  toast: { justifyContent: 'flex-end' },
  place: { paddingVertical: theme.Spacing4 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.Spacing16,
    boxShadow: elevation.raised,
  },
  text: { flexShrink: 1 },
  default: { backgroundColor: theme.ColorBackgroundInvertDefault },
  error: { backgroundColor: theme.color.background.danger.weak },
  success: { backgroundColor: TemporaryColors.ColorBackgroundSuccessDefault2 },
}))
