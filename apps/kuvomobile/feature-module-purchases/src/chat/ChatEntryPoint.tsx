/*
 * Draws a pressable row with a chat icon, a title and an arrow at the far end. It holds no state
 * and knows nothing of the conversation: the caller gives the title and decides what a press does.
 */
import { Touchable } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

interface ChatEntryPointProps {
  title: string
  onPress: () => void
  /**
   * Worth setting when several of these rows share a screen, as they otherwise carry the same id.
   */
  testID?: string
}

export function ChatEntryPoint({ title, onPress, testID = 'purchase-chat-entry-point' }: ChatEntryPointProps) {
  const styles = useStyles()
  return (
    <Touchable testID={testID} onPress={onPress} style={styles.row}>
      <View style={styles.words}>
        <Icon name="chat-circle-dots" color="neutral" intensity="600" size={20} />
        <Text.Title variant="body">{title}</Text.Title>
      </View>
      <Icon name="right" color="neutral" intensity="600" size={20} />
    </Touchable>
  )
}

/**
 * The words may shrink, which React Native doesn't do by default, so a long title leaves the arrow
 * its place.
 */
const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: theme.Spacing16,
    borderWidth: 1,
    borderColor: theme.uiKit.colors.neutral[200],
    borderRadius: theme.uiKit.borderRadius.lg,
    backgroundColor: theme.uiKit.colors.neutral[50],
  },
  words: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
}))
