/*
 * Centres a logo, a turning icon and a message on the page. The page is marked as a busy status,
 * so that assistive technology can tell that work is going on.
 */
import { Icon, Typography } from '@kuvo/ui-components-mobile-legacy'
import { LogoKuvo } from '@kuvo/ui-icons'
import { makeStyles, useReducedMotion } from '@kuvo/ui-theme'
import { View } from 'react-native'
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated'

/** Fills a screen while the app works on something that the message names. */
export function KuvoLoader({ message }: { message: string }) {
  const styles = useStyles()
  // For people who ask for less motion the icon stays in place but doesn't turn; the message still
  // says what is going on.
  const isStill = useReducedMotion()
  return (
    <View role="status" aria-busy style={styles.page}>
      <LogoKuvo width={128} height={48} />
      <Animated.View style={[styles.icon, !isStill && turning]}>
        <Icon name="loader" color="ColorIconPrimaryDefault" size="sm" />
      </Animated.View>
      <Typography variant="TitleMdDefault" color="ColorTextBaseStrong" style={styles.message}>
        {message}
      </Typography>
    </View>
  )
}

/**
 * Both ends look the same, so the jump back to the start of each round can't be seen.
 */
const turn: CSSAnimationKeyframes = {
  from: { transform: [{ rotate: '0deg' }] },
  to: { transform: [{ rotate: '360deg' }] },
}

/**
 * One turn a second, without end. The timing is linear because an easing would slow the icon down
 * and speed it up again in each round.
 */
const turning = {
  animationName: turn,
  animationDuration: 1000,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: theme.Spacing24 },
  icon: { marginVertical: theme.Spacing16 },
  message: { textAlign: 'center' },
}))
