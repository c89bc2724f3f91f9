import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useMutation } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface OutdatedNoticeProps {
  message: string
  onRetry: () => unknown
}

/** Beside what is known from before, when it couldn't be read again. */
export function OutdatedNotice({ message, onRetry }: OutdatedNoticeProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'outdated' })
  const reading = useMutation({ mutationFn: async () => onRetry() })
  const styles = useStyles()
  return (
    <View role="alert" style={styles.notice}>
      <Text.Body style={styles.words}>{message}</Text.Body>
      <Button.Secondary
        size="sm"
        isLoading={reading.isPending}
        disabled={reading.isPending}
        onPress={() => reading.mutate()}
      >
        {t('retry')}
      </Button.Secondary>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing12,
    padding: theme.Spacing16,
    borderWidth: 1,
    borderColor: theme.uiKit.colors.yellow[200],
    borderRadius: theme.BorderRadiusRound16,
    backgroundColor: theme.uiKit.colors.yellow[50],
  },
  words: { flex: 1 },
}))
