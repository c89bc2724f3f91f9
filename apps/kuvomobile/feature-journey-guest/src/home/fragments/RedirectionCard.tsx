/*
 * Draws a bordered card with an icon above a title, and calls `redirect` when pressed.
 */
import { Touchable } from '@kuvo/ui-components'
import { Icon, type IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'

interface RedirectionCardProps {
  redirect: () => void
  iconName: IconName
  title: string
}

export function RedirectionCard({ redirect, iconName, title }: RedirectionCardProps) {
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

/**
 * The equal shares need a parent that lays its children out in a row; in a column they would act
 * on the height. That height is fixed: of 88 points the borders take 2 and the icon 32, which
 * leaves 54 for the gap and the title.
 */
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
