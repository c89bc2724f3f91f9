/*
 * Draws a bordered message box in one of five colour schemes, with an optional avatar before the
 * message and an optional cross in the corner. The scheme is a plain string that keys three
 * tables: the box colours, the avatar's scheme and the default icon. Tokens are resolved once from
 * `theme` and feed both the fixed styles and the scheme's colours, while the parts inside get
 * `theme` itself.
 */
import { IconName } from '@kuvo/ui-icons'
import { ButtonSurface } from '@kuvo/ui-primitives'
import { KuvoV1Light, type MorvaTokens, stylesByTheme } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { Avatar } from '../Avatar/Avatar'
import { AvatarColorScheme } from '../Avatar/vocabulary'
import { type ThemeProps, useTokens } from '../foundations/useTokens'
import { Icon } from '../Icon/Icon'
import { TextOr } from '../Typography/TextOr'
import { Typography, type TypographyProps } from '../Typography/Typography'

export const ColorScheme = {
  NEUTRAL: 'neutral',
  INFO: 'info',
  SUCCESS: 'success',
  WARNING: 'warning',
  DANGER: 'danger',
} as const
/**
 * Shares its name with the object above, so one import serves both as the values and as the union
 * of them.
 */
export type ColorScheme = (typeof ColorScheme)[keyof typeof ColorScheme]

/**
 * `satisfies` makes a new scheme fail to compile until it has an entry here, yet keeps the exact
 * type of each value.
 */
export const AvatarColorSchemeMatch = {
  neutral: AvatarColorScheme.SUBTLE,
  info: AvatarColorScheme.INFO,
  success: AvatarColorScheme.SUCCESS,
  warning: AvatarColorScheme.WARNING,
  danger: AvatarColorScheme.DANGER,
} satisfies Record<ColorScheme, AvatarColorScheme>

export const IconDefaultMatch = {
  neutral: IconName.Alert,
  info: IconName.Info,
  success: IconName.Success,
  warning: IconName.Warning,
  danger: IconName.Error,
} satisfies Record<ColorScheme, IconName>

/**
 * Builds the colours of all schemes and picks one; a scheme left undefined counts as 'neutral'.
 */
export const getAlertTheme = (tokens: MorvaTokens, colorScheme: ColorScheme = 'neutral') =>
  ({
    neutral: { backgroundColor: tokens.ColorBackgroundBaseStrong, borderColor: tokens.ColorBorderBaseDefault },
    info: { backgroundColor: tokens.ColorBackgroundInfoWeak, borderColor: tokens.ColorBorderInfoDefault },
    success: { backgroundColor: tokens.ColorBackgroundSuccessWeak, borderColor: tokens.ColorBorderSuccessDefault },
    warning: { backgroundColor: tokens.ColorBackgroundWarningWeak, borderColor: tokens.ColorBorderWarningDefault },
    danger: { backgroundColor: tokens.ColorBackgroundDangerWeak, borderColor: tokens.ColorBorderDangerDefault },
  })[colorScheme]

interface AlertProps extends ComponentProps<typeof View>, ThemeProps {
  /** `true` for the scheme's own icon. */
  icon?: boolean | IconName
  isClosable?: boolean
  /**
   * Without it no cross is drawn, even when `isClosable` is true. The alert keeps no state, so
   * taking it off the screen after a press is up to the caller.
   */
  handleClosePress?: () => void
  colorScheme?: ColorScheme
}

/**
 * `icon` has three cases: false draws no avatar, true takes the scheme's icon and a name is used
 * as given. With 'danger' and true, the avatar gets `IconName.Error`.
 */
export function Alert({
  icon = false,
  isClosable = false,
  handleClosePress,
  colorScheme = 'neutral',
  theme,
  style,
  children,
  ...rest
}: AlertProps) {
  const tokens = useTokens(theme, KuvoV1Light)
  const styles = stylesOf(tokens)
  const cross = <Icon name="close" size="xs" color="ColorIconBaseDefault" theme={theme} />
  return (
    <View {...rest} style={[styles.box, getAlertTheme(tokens, colorScheme), style]}>
      {isClosable && handleClosePress && (
        <ButtonSurface label={cross} activeOpacity={0.6} onPress={handleClosePress} style={styles.close}>
          {cross}
        </ButtonSurface>
      )}
      {icon !== false && (
        <View style={styles.avatar}>
          <Avatar
            size="xs"
            colorScheme={AvatarColorSchemeMatch[colorScheme]}
            icon={icon === true ? IconDefaultMatch[colorScheme] : icon}
            theme={theme}
          />
        </View>
      )}
      <View style={styles.message}>
        <TextOr theme={theme}>{children}</TextOr>
      </View>
    </View>
  )
}

/** A second paragraph inside an alert. */
export function AlertDescription({ style, ...rest }: TypographyProps) {
  // `theme` is read from `rest` and not taken out of it, so the margin and the text follow the
  // same theme.
  return <Typography {...rest} style={[{ marginTop: useTokens(rest.theme).Spacing8 }, style]} />
}

/**
 * The cross is positioned absolutely and takes no room in the row. It is rendered before the
 * avatar and the message, so it needs the `zIndex` to lie above them.
 */
const stylesOf = stylesByTheme((tokens: MorvaTokens) => ({
  box: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    margin: 10,
    padding: tokens.Spacing16,
    borderWidth: 1,
    borderRadius: tokens.BorderRadiusRound12,
  },
  close: { position: 'absolute', top: 5, right: 5, zIndex: 1 },
  avatar: { marginRight: tokens.Spacing8 },
  message: { flex: 1, justifyContent: 'center' },
}))
