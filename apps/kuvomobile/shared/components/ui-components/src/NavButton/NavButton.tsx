import { Button, Icon, type IconColor, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

interface NavButtonProps {
  title: string
  icon?: string
  onPress: () => void
  /** Of `icon`. */
  color?: IconColor
  /** In place of the arrow. */
  ctaIcon?: string
}

/** A full-width row that leads to another screen. */
export function NavButton({ title, icon, onPress, color = 'ColorIconNewDefault', ctaIcon = 'right' }: NavButtonProps) {
  const styles = useStyles()
  return (
    <Button aria-label={title} colorScheme="white" size="lg" style={styles.button} onPress={() => onPress()}>
      <View style={styles.title}>
        {icon ? <Icon name={icon} color={color} size="sm" /> : null}
        <Typography variant="TitleMdDefault" color="ColorTextBaseStrong" style={styles.text}>
          {title}
        </Typography>
      </View>
      <Icon name={ctaIcon} color="ColorIconBaseDefault" size="sm" />
    </Button>
  )
}

const useStyles = makeStyles((theme) => ({
  // Stretched, so that the title and the arrow reach both ends.
  button: {
    width: '100%',
    alignItems: 'stretch',
    paddingVertical: theme.Spacing16,
    paddingHorizontal: theme.Spacing16,
  },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
  text: { flexShrink: 1 },
}))
