/*
 * Draws a full-width notice with an icon, a title and a description, which fades in when mounted
 * and out when its parent removes it. It doesn't watch the network: the parent decides when to
 * show it and passes `isConnected`, which changes only the icon.
 */
import { Icon, IconName, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles, motion } from '@kuvo/ui-theme'
import { View } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'

interface UnstableConnectionProps {
  title: string
  description: string
  /** There is a network, though it may not answer. */
  isConnected: boolean
}

/** Fills the screen while the app can't count on its connection. */
export function UnstableConnection({ title, description, isConnected }: UnstableConnectionProps) {
  const styles = useStyles()
  // With a network the icon is an hourglass, for waiting; without one it is the crossed-out Wi-Fi
  // sign. The texts don't follow it, so the caller must pass ones that fit.
  return (
    <Animated.View
      role="alert"
      aria-live="polite"
      entering={FadeIn.duration(motion.duration.move)}
      exiting={FadeOut.duration(motion.duration.fade)}
      style={styles.frame}
    >
      <View style={styles.icon}>
        <Icon name={isConnected ? IconName.Hourglass : IconName.WifiSlash} size="sm" color="ColorIconBaseStrong" />
      </View>
      <View style={styles.message}>
        <Typography variant="TitleLgStrong" color="ColorTextInvertDefault">
          {title}
        </Typography>
        <Typography variant="BodyMdDefault" color="ColorTextInvertDefault">
          {description}
        </Typography>
      </View>
    </Animated.View>
  )
}

/**
 * `flexGrow` fills the height only where the parent is a column with room to spare. `flex: 1` on
 * the message keeps long texts wrapping beside the icon. The icon's bottom margin counts in the
 * centring, so it stands half that margin above the middle of the row.
 */
const useStyles = makeStyles((theme) => ({
  frame: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing16,
    padding: theme.Spacing24,
    backgroundColor: theme.ColorBackgroundInvertDefault,
  },
  icon: {
    width: theme.Spacing48,
    height: theme.Spacing48,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing8,
    padding: theme.Spacing8,
    marginBottom: theme.Spacing24,
    borderRadius: theme.BorderRadiusRound12,
    backgroundColor: theme.ColorBackgroundWarningDefault,
  },
  message: { flex: 1, gap: theme.Spacing4 },
}))
