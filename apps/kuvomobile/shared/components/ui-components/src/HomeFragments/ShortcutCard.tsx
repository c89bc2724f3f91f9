import { Icon, type IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Touchable } from '../Touchable/Touchable'

interface ShortcutCardProps {
  redirect: () => void
  iconName: IconName
  title: string
}

/** One of a home's few ways into another part of the app. */
export function ShortcutCard({ redirect, iconName, title }: ShortcutCardProps) {
  const styles = useStyles()
  return (
    <Touchable onPress={redirect} style={styles.card}>
      <Icon name={iconName} size={32} color="interactive" />
      <Text.Body intensity="strong" align="center">
        {title}
      </Text.Body>
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  card: {
    // Equal shares, however long the titles are.
    flexBasis: 0,
    flexGrow: 1,
    height: 88,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing4,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: theme.ColorBorderBaseWeak,
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
}))
