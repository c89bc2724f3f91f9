import { Button, Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

interface ErrorStateProps {
  title: string
  description: string
  retryButtonText?: string
  /** Without it there is no button: trying again wouldn't help. */
  onRetry?: () => void
}

/** In place of a screen's content that couldn't be loaded. */
export function ErrorState({ title, description, retryButtonText, onRetry }: ErrorStateProps) {
  const styles = useStyles()
  return (
    <View style={styles.page}>
      <View role="alert" style={styles.half}>
        <View style={styles.icon}>
          <Icon name="warning" color="contrast" />
        </View>
        <Text.Title variant="screen" style={styles.title}>
          {title}
        </Text.Title>
        <Text.Body variant="large">{description}</Text.Body>
      </View>
      <View style={[styles.half, styles.action]}>
        {onRetry && (
          <Button.Primary isFullWidth onPress={() => onRetry()}>
            {retryButtonText}
          </Button.Primary>
        )}
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, paddingHorizontal: theme.spacing[16] },
  half: { flexGrow: 1, flexShrink: 0, flexBasis: '50%', justifyContent: 'flex-end' },
  icon: {
    width: theme.size[48],
    height: theme.size[48],
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: theme.spacing[24],
    borderRadius: theme.border.radius.round[12],
    backgroundColor: theme.color.background.danger.default,
  },
  title: { marginBottom: theme.spacing[8] },
  action: { paddingVertical: theme.spacing[24] },
}))
