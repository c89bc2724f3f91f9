/*
 * Draws the banner's small form, a single row with an underlined link and, if given, an icon after
 * it. The press belongs to the text alone, because the icon stands outside the link.
 */
import { Icon, type IconName, SilentIcons, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

interface CollapsedContentProps {
  text: string
  /**
   * Left out, no icon is drawn and the text stands alone in the row.
   */
  icon?: IconName
  onClickGetPreapproval: () => void
}

export function CollapsedContent({ text, icon, onClickGetPreapproval }: CollapsedContentProps) {
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <Text.Interactive onPress={onClickGetPreapproval} style={styles.link}>
        {text}
      </Text.Interactive>
      <SilentIcons value>{icon && <Icon name={icon} size={20} color="contrast" />}</SilentIcons>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8, padding: theme.Spacing16 },
  link: {
    color: theme.ColorTextInvertDefault,
    textDecorationLine: 'underline',
    textDecorationColor: theme.ColorTextInvertDefault,
  },
}))
