import { Icon, type IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Touchable, type TouchableProps } from '../Touchable/Touchable'

interface SubActionButtonProps extends Omit<TouchableProps, 'children'> {
  name: string
  icon: IconName | (string & {})
}

/** One tile in a row of secondary actions. */
export function SubActionButton({ name, icon, style, ...rest }: SubActionButtonProps) {
  return (
    <Touchable {...rest} style={[useStyles().tile, style]}>
      <Icon name={icon} size={24} color="interactive" />
      {/* A word that is wider than its tile gets smaller; it isn’t broken in two. */}
      <Text.Interactive adjustsFontSizeToFit minimumFontScale={0.7} numberOfLines={name.split(' ').length}>
        {name}
      </Text.Interactive>
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  tile: {
    flex: 1,
    justifyContent: 'center',
    minHeight: 98,
    gap: theme.Spacing8,
    padding: theme.Spacing12,
    borderRadius: theme.border.radius.round[12],
    backgroundColor: theme.color.background.neutral.strong,
  },
}))
