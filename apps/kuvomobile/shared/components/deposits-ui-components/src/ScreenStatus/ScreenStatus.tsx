/*
 * Fills its parent with a centred icon, title and subtitle, and puts a full-width button at the
 * lower end when there's something to close. It navigates nowhere itself: a press only calls the
 * owner's function.
 */
import { Button, Icon, type IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

interface ScreenStatusProps {
  /**
   * Known names are suggested, but any string is accepted, as when the name comes from data.
   */
  icon: IconName | (string & {})
  title: string
  subtitle: string
  /** The button stands there with both: what it says and what it does. */
  closeButtonLabel?: string
  onClose?: () => void
}

/** A whole screen that says how something ended. */
export function ScreenStatus({ icon, title, subtitle, closeButtonLabel, onClose }: ScreenStatusProps) {
  const styles = useStyles()
  return (
    <View style={styles.screen}>
      <View style={styles.content}>
        <Icon name={icon} size={48} />
        <View style={styles.texts}>
          <Text.Title variant="section" align="center">
            {title}
          </Text.Title>
          <Text.Body align="center">{subtitle}</Text.Body>
        </View>
      </View>
      {onClose && closeButtonLabel && (
        <View style={styles.footer}>
          <Button.Primary isFullWidth onPress={onClose}>
            {closeButtonLabel}
          </Button.Primary>
        </View>
      )}
    </View>
  )
}

/**
 * The content takes the height that the footer leaves. Without the button there's no footer, so
 * the icon and the texts are centred in the whole screen.
 */
const useStyles = makeStyles(({ uiKit: { spacing, size } }) => ({
  screen: { flex: 1, width: '100%' },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[8],
    paddingHorizontal: spacing[6],
  },
  texts: { alignItems: 'center', gap: spacing[3] },
  footer: { width: '100%', paddingHorizontal: spacing[4], marginBottom: size[40] },
}))
