/*
 * Draws a pressable column: an icon on a coloured square tile, with a text centred below it. The
 * colour and the disabled state together decide the tile, the icon and the text, so a disabled
 * button looks the same whichever colour it was given.
 */
import { Touchable, type TouchableProps } from '@kuvo/ui-components'
import { Icon, type IconName, Text } from '@kuvo/ui-kit'
import { type ColorCategoryName, makeStyles, useTheme } from '@kuvo/ui-theme'
import { View } from 'react-native'

/**
 * The children are left out because the button builds its own; other touch props, such as onPress
 * or a test id, pass through.
 */
interface NavigationButtonProps extends Omit<TouchableProps, 'children' | 'disabled'> {
  iconName: IconName | (string & {})
  text: string
  color?: ColorCategoryName
  disabled?: boolean
}

/** One of a screen's few actions: an icon on its tile, and what it does. */
export function NavigationButton({
  iconName,
  text,
  color = 'interactive',
  disabled = false,
  style,
  ...rest
}: NavigationButtonProps) {
  const styles = useStyles()
  const { background } = useTheme().color
  // Neutral has the same strong fill whether disabled or not, and only the icon and the text tell
  // the two apart. Any other enabled colour takes its weaker shade, so the default gives
  // background.interactive.weaker.
  const fill = disabled || color === 'neutral' ? background.neutral.strong : background[color].weaker
  return (
    <Touchable {...rest} disabled={disabled} style={[styles.column, style]}>
      <View style={[styles.tile, { backgroundColor: fill }]}>
        <Icon name={iconName} color={disabled ? 'neutral' : color} intensity={disabled ? '400' : 'default'} />
      </View>
      <Text.Interactive variant="default" intensity={disabled ? 'weak' : 'default'} align="center">
        {text}
      </Text.Interactive>
    </Touchable>
  )
}

const useStyles = makeStyles(({ size, spacing, border }) => ({
  column: { alignItems: 'center' },
  tile: {
    width: size[48],
    height: size[48],
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: spacing[8],
    borderRadius: border.radius.round[12],
  },
}))
