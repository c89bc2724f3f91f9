import { Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View, type ViewProps } from 'react-native'

interface RetryNoticeProps extends Pick<ViewProps, 'style' | 'children'> {
  onRetry: () => void
}

/** Beside what is there already, when the rest of it failed or is late. `LoadFailed` is for when there is nothing. */
export function RetryNotice({ onRetry, style, children }: RetryNoticeProps) {
  const { t } = useTranslation('ui-components', { keyPrefix: 'loadFailed' })
  return (
    <View role="alert" style={[useStyles().notice, style]}>
      {children}
      <Button.Secondary size="sm" onPress={onRetry}>
        {t('retry')}
      </Button.Secondary>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  notice: { alignItems: 'flex-start', gap: theme.Spacing12 },
}))
