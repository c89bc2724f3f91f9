/*
 * Draws a dark banner with an avatar on the left and, beside it, a description above a single
 * button. Only the button reacts to a press, not the banner around it. The colour scheme is
 * exported along with the component, so a caller can choose one without importing the avatar's own
 * package.
 */
import { Avatar, AvatarColorScheme, Typography } from '@kuvo/ui-components-mobile-legacy'
import { Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

/** The colours of a banner’s avatar. */
export const ColorScheme = AvatarColorScheme
/**
 * Shares its name with the constant above, so one import serves both as a value and as a type.
 */
export type ColorScheme = AvatarColorScheme

interface SystemBannerProps {
  avatarColorScheme?: ColorScheme
  iconName: string
  description: string
  buttonText: string
  /**
   * Called without arguments; the press event stays here.
   */
  handlePress: () => void
}

/** News about the person's product, with the one thing to do about it. */
export function SystemBanner({
  avatarColorScheme = 'primary',
  iconName,
  description,
  buttonText,
  handlePress,
}: SystemBannerProps) {
  const styles = useStyles()
  return (
    <View style={styles.banner}>
      <Avatar icon={iconName} colorScheme={avatarColorScheme} style={styles.avatar} />
      <View style={styles.content}>
        <Typography variant="BodyMdDefault" color="ColorTextInvertDefault" style={styles.description}>
          {description}
        </Typography>
        <Button.Secondary size="sm" style={styles.button} onPress={() => handlePress()}>
          {buttonText}
        </Button.Secondary>
      </View>
    </View>
  )
}

/**
 * `flex: 1` on the content makes a long description wrap beside the avatar. `alignSelf` keeps the
 * button as wide as its text, where a column would stretch it.
 */
const useStyles = makeStyles((theme) => ({
  banner: {
    width: '100%',
    flexDirection: 'row',
    padding: theme.Spacing16,
    borderRadius: theme.BorderRadiusRound24,
    backgroundColor: theme.ColorBackgroundInvertDefault,
  },
  avatar: { marginRight: theme.Spacing16 },
  content: { flex: 1 },
  description: { marginTop: 4 },
  button: { alignSelf: 'flex-start', marginTop: theme.Spacing16 },
}))
