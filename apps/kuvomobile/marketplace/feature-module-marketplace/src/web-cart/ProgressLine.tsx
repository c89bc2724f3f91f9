/*
 * Draws a thin bar whose width follows a shared value, started through a ref in the browser
 * context while the prop only hides or shows it.
 */
import { makeStyles } from '@kuvo/ui-theme'
import { use, useImperativeHandle } from 'react'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { WebBrowserContext } from './WebBrowserContext'

/**
 * The bar takes this long to reach 90 percent and then stands still until isLoading hides it.
 */
const EXPECTED_MS = 4000

/** Runs along the top while the next page is on its way. */
export function ProgressLine({ isLoading }: { isLoading: boolean }) {
  const styles = useStyles()
  const progress = useSharedValue(0)
  const { progressStartAnimationRef } = use(WebBrowserContext)
  useImperativeHandle(progressStartAnimationRef, () => () => {
    // Back to 0 first, or a second load would start from where the last one stopped.
    progress.set(0)
    progress.set(withTiming(0.9, { duration: EXPECTED_MS }))
  })
  const width = useAnimatedStyle(() => ({ width: `${progress.get() * 100}%` }))
  return <Animated.View aria-hidden style={[styles.line, !isLoading && styles.done, width]} />
}

const useStyles = makeStyles((theme) => ({
  line: { height: 2, backgroundColor: theme.ColorBackgroundPrimaryDefault },
  done: { opacity: 0 },
}))
