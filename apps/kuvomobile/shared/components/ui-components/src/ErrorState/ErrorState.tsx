import { Button, Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { ScrollView, View } from 'react-native'

interface ErrorStateProps {
  title: string
  description: string
  retryButtonText?: string
  /** Without it there is no button: trying again wouldn't help. */
  onRetry?: () => void
}

/** In place of a screen's content that couldn't be loaded. Among what scrolls already it keeps its whole height. */
export function ErrorState({ title, description, retryButtonText, onRetry }: ErrorStateProps) {
  const styles = useStyles()
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View role="alert" style={styles.words}>
        <View style={styles.icon}>
          <Icon name="warning" color="contrast" />
        </View>
        <Text.Title variant="screen" style={styles.title}>
          {title}
        </Text.Title>
        <Text.Body variant="large">{description}</Text.Body>
      </View>
      <View style={styles.action}>
        {onRetry && (
          <Button.Primary isFullWidth onPress={() => onRetry()}>
            {retryButtonText}
          </Button.Primary>
        )}
      </View>
    </ScrollView>
  )
}

const useStyles = makeStyles((theme) => ({
  // Where large words need more room than there is, it scrolls.
  page: { flexGrow: 1, paddingHorizontal: theme.Spacing16 },
  // End in the middle, or lower where they are longer than that.
  words: { minHeight: '50%', justifyContent: 'flex-end' },
  icon: {
    width: theme.size[48],
    height: theme.size[48],
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: theme.Spacing24,
    borderRadius: theme.border.radius.round[12],
    backgroundColor: theme.color.background.danger.default,
  },
  title: { marginBottom: theme.Spacing8 },
  action: { flexGrow: 1, justifyContent: 'flex-end', paddingVertical: theme.Spacing24 },
}))
