import { Icon, type IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { ScrollView, type ScrollViewProps, View } from 'react-native'

/** What stands in a list’s place, in the middle of it. */
export function Frame({ contentContainerStyle, ...rest }: ScrollViewProps) {
  const styles = useStyles()
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...rest}
      contentContainerStyle={[styles.frame, contentContainerStyle]}
    />
  )
}

interface MessageProps {
  icon?: IconName | (string & {})
  isDanger?: boolean
  title: string
  description: string
}

export function Message({ icon, isDanger = false, title, description }: MessageProps) {
  const styles = useStyles()
  return (
    <View style={styles.message}>
      {icon && (
        <View style={[styles.icon, isDanger && styles.danger]}>
          <Icon name={icon} color={isDanger ? 'contrast' : 'interactive'} />
        </View>
      )}
      <View style={styles.words}>
        <Text.Title variant="section">{title}</Text.Title>
        <Text.Body variant="large">{description}</Text.Body>
      </View>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, size }, ...theme }) => ({
  frame: { flexGrow: 1, justifyContent: 'center', gap: theme.Spacing24, padding: theme.Spacing24 },
  message: { gap: theme.Spacing24 },
  icon: {
    width: size[48],
    height: size[48],
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.md,
    backgroundColor: colors.kuvo[50],
  },
  danger: { backgroundColor: theme.color.background.danger.default },
  words: { gap: theme.Spacing8 },
}))
